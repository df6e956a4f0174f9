/*
 * Connects the banner to its query; the count is 0 until data arrives.
 */
import { BuddyPassBanner } from "./BuddyPassBanner";
import { useReceivedBuddyPassCount } from "./useReceivedBuddyPassCount";

export const BuddyPassBannerDataLayer = () => <BuddyPassBanner count={useReceivedBuddyPassCount().count} />;
