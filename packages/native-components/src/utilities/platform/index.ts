import { platform, settings } from "@quorvale/device";
import type { Breakpoint } from "@quorvale/hooks";
import { Dimensions } from "react-native";

export const isAndroid = platform === "android";
export const isIos = platform === "ios";
export const isWeb = platform === "web";
export const isIosWeb = isWeb && (globalThis.navigator?.userAgent ?? "").includes("iPhone");

export const { CLASS_BOOKING_SALT, ENV, STRIPE_CONNECT_REFRESH_URL, STRIPE_CONNECT_RETURN_URL } = settings;

/** Horizontal padding of a screen's content. */
export const SCREEN_PADDING = 16;

const window = Dimensions.get("window");
const MAX_WEB_SCREEN_WIDTH = 600;

export const SCREEN_WIDTH = Math.min(Math.round(window.width), isWeb ? MAX_WEB_SCREEN_WIDTH : Infinity);
export const SCREEN_HEIGHT = Math.round(window.height);

/** Whether the phone is so narrow that elements in the same line have to be smaller. */
export const IS_NARROW_SCREEN = SCREEN_WIDTH < 360;

export type BreakpointName = "MOBILE" | "DESKTOP";

/** The window widths at which the layout changes. */
export const BREAKPOINTS: readonly Breakpoint<BreakpointName>[] = [
  { name: "MOBILE", low: 0, high: 599 },
  { name: "DESKTOP", low: 600, high: 9999 },
];

/**
 * The names that screens have in the deep links of the link service. They must not change, because old links
 * contain them.
 */
export const DEEP_LINK_ROUTES = {
  activityProfile: "activity-profile",
  eventProfile: "event-profile",
  events: "events",
  instructorHome: "instructor-home",
  instructorProfile: "instructor-profile",
  instructorProfileSchedule: "instructor-profile-schedule",
  instructorReferral: "instructor-referral",
  stripeConnectRefresh: "stripe-connect-refresh",
  stripeConnectReturn: "stripe-connect-return",
  subscription: "subscription",
  subscriptionInstructor: "subscription-instructor",
  subscriptions: "subscriptions",
  venues: "venues",
} as const;
