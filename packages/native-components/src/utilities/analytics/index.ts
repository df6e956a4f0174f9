import { type AnalyticsClient, analyticsClient } from "@quorvale/device";

/** What screens and widgets report through. Who the user is, is the app's business. */
export const analytics: Pick<AnalyticsClient, "track"> = analyticsClient;
