/** For a host that knows the number already. */
export { BuddyPassBanner as CountedBuddyPassBanner } from "./BuddyPassBanner";
export { BuddyPassBannerDataLayer as BuddyPassBanner } from "./BuddyPassBannerDataLayer";
export { useBuddyPassCount } from "./useBuddyPassCount";
