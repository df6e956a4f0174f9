/** For a host that knows the number already. */
export { BuddyPassBanner as BuddyPassBannerView } from "./BuddyPassBanner";
export { BuddyPassBannerDataLayer as BuddyPassBanner } from "./BuddyPassBannerDataLayer";
export { useReceivedBuddyPassCount } from "./useReceivedBuddyPassCount";
