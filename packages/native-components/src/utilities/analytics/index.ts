import { type AnalyticsClient, analyticsClient } from "@quorvale/device";

/**
 * The part of the analytics client that screens and widgets need. They only track events, and the app itself
 * identifies the user.
 */
export const analytics: Pick<AnalyticsClient, "track"> = analyticsClient;
