import {
  EventProfile,
  Events,
  Explore,
  Login,
  MySchedule,
  PrivacySettings,
  Settings,
  Signup,
  ThemeSettings,
} from "@quorvale/native-components/src/layouts";
import type { RouteName, ScreenProps } from "@quorvale/native-components/src/routes";
import type { Loadable } from "@quorvale/native-components/src/utilities/components";

/**
 * The screens that are built, each as a component that loads itself. A route without one is still open and shows a
 * stand-in.
 */
export const screens: { readonly [Name in RouteName]?: Loadable<ScreenProps<Name>> } = {
  EventProfile,
  Events,
  Explore,
  MySchedule,
  NewLogin: Login,
  PrivacySettings,
  Settings,
  Signup,
  ThemeSettings,
};

/** Where people go first; the code of these screens loads once the first one is drawn. */
export const likelyNext: readonly RouteName[] = ["EventProfile", "MySchedule", "Notifications", "NewLogin"];
