import { BuddyPassBanner, type BuddyPassBannerProps } from "./BuddyPassBanner";
import { useBuddyPassCount } from "./useBuddyPassCount";

export const BuddyPassBannerDataLayer = (props: BuddyPassBannerProps) => (
  <BuddyPassBanner {...props} count={useBuddyPassCount().count} />
);
