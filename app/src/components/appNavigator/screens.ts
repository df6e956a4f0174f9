import * as layouts from "@quorvale/native-components/src/layouts";
import type { RouteName, ScreenProps } from "@quorvale/native-components/src/routes";
import { loadable } from "@quorvale/native-components/src/utilities/components";
import type { ComponentType } from "react";
import { MySubscriptions, Subscription } from "./planScreens";

/** All but the first one load themselves. */
type ScreenComponent<Props> = ComponentType<Props> & { preload?: () => Promise<void> };

const loadLoginWizard = () => import("../loginWizard").then((m) => m.LoginWizard);
const Onboarding = loadable(() => import("../onboarding").then((m) => m.Onboarding));

/** The screen of every route. Those of the library have their route's name, but for the two named here. */
export const screens: { readonly [Name in RouteName]: ScreenComponent<ScreenProps<Name>> } = {
  ...layouts,
  Feed: layouts.FeedTab,
  GetStarted: Onboarding,
  InstructorEventStudio: loadable(() =>
    import("../instructorEventStudio").then((m) => m.InstructorEventStudio),
  ),
  Login: loadable<ScreenProps<"Login">>(loadLoginWizard),
  MySubscriptions,
  NewLogin: layouts.Login,
  OnboardingTutorial: loadable<ScreenProps<"OnboardingTutorial">>(loadLoginWizard),
  SelectCity: loadable(() => import("../onboarding").then((m) => m.SelectCity)),
  Subscription,
  VersionSettings: loadable(() => import("../versionSettings").then((m) => m.VersionSettings)),
};

/** Where people go first; the code of these screens loads once the first one is drawn. */
export const likelyNextScreens: readonly RouteName[] = [
  "EventProfile",
  "MySchedule",
  "Notifications",
  "NewLogin",
];
