import { type AnalyticsClient, analyticsClient } from "@quorvale/device";

/**
 * The part of the analytics client that screens and widgets need. They only track events. The app itself tells the client who the
 * user is.
 */
export const analytics: Pick<AnalyticsClient, "track"> = analyticsClient;
