/** The banner without its query, for callers that already know the number of passes. */
export { BuddyPassBanner as BuddyPassBannerView } from "./BuddyPassBanner";
export { BuddyPassBannerDataLayer as BuddyPassBanner } from "./BuddyPassBannerDataLayer";
export { useReceivedBuddyPassCount } from "./useReceivedBuddyPassCount";
