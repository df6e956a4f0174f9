import { type AnalyticsClient, analyticsClient } from "@quorvale/device";

/**
 * The analytics client for screens and widgets. They can only track events. The app itself tells the client who the user is.
 */
export const analytics: Pick<AnalyticsClient, "track"> = analyticsClient;
