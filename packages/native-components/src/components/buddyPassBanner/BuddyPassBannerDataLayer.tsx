import { BuddyPassBanner } from "./BuddyPassBanner";
import { useBuddyPassCount } from "./useBuddyPassCount";

export const BuddyPassBannerDataLayer = () => <BuddyPassBanner count={useBuddyPassCount().count} />;
