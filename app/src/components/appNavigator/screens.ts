import * as layouts from "@quorvale/native-components/src/layouts";
import type { RouteName, ScreenProps } from "@quorvale/native-components/src/routes";
import { loadableScreen } from "@quorvale/native-components/src/utilities/components";
import type { ComponentType } from "react";
import { MySubscriptions, Subscription } from "./planScreens";

/** The component of a screen. If its code is loaded lazily, `preload` loads it in advance. */
type ScreenComponent<Props> = ComponentType<Props> & { preload?: () => Promise<boolean> };

const loadLoginWizard = () => import("../loginWizard").then((m) => m.LoginWizard);
const Onboarding = loadableScreen(() => import("../onboarding").then((m) => m.Onboarding));

/** The component for each route. Most come from `layouts`, where they have the same names as their routes. */
export const screens: { readonly [Name in RouteName]: ScreenComponent<ScreenProps<Name>> } = {
  ...layouts,
  Feed: layouts.FeedTab,
  GetStarted: Onboarding,
  InstructorEventStudio: loadableScreen(() =>
    import("../instructorEventStudio").then((m) => m.InstructorEventStudio),
  ),
  Login: loadableScreen<ScreenProps<"Login">>(loadLoginWizard),
  MySubscriptions,
  NewLogin: layouts.Login,
  OnboardingTutorial: loadableScreen<ScreenProps<"OnboardingTutorial">>(loadLoginWizard),
  SelectCity: loadableScreen(() => import("../onboarding").then((m) => m.SelectCity)),
  Subscription,
  VersionSettings: loadableScreen(() => import("../versionSettings").then((m) => m.VersionSettings)),
};
