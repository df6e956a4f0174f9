import { type AnalyticsClient, analyticsClient } from "@quorvale/device";

/** The analytics client for screens and widgets. It only tracks events, because the app itself identifies the user. */
export const analytics: Pick<AnalyticsClient, "track"> = analyticsClient;
