/*
 * Gathers helpers from the neighbouring modules into one object and adds no logic of its own.
 */
import { generateKeyExtractor } from "../graphql/generateKeyExtractor";
import { generateComponent } from "./components";
import {
  createEvent,
  generateOpenPhoneApp,
  generateOpenURL,
  getCalendarAuthStatus,
  getCalendars,
  removeEvent,
  requestCalendarAccess,
} from "./device";
import { generateBack, generateDangerousGoToRoute, generateGoToRoute, generatePop } from "./navigation";
import { getUserLocation } from "./people";
import * as platform from "./platform";
import * as safeArea from "./safeArea";
import * as theme from "./theme";
import { appendQueryParams } from "./urls";

/**
 * `platform` is spread first, so an entry listed after it replaces a platform member of the same
 * name. `safeArea` and `theme` stay nested as whole namespaces.
 */
export const utils = {
  ...platform,
  appendQueryParams,
  createEvent,
  generateBack,
  generateComponent,
  generateDangerousGoToRoute,
  generateGoToRoute,
  generateKeyExtractor,
  generateOpenPhoneApp,
  generateOpenURL,
  generatePop,
  getCalendarAuthStatus,
  getCalendars,
  getUserLocation,
  removeEvent,
  requestCalendarAccess,
  safeArea,
  theme,
};
