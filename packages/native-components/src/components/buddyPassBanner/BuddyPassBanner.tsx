import { useIsOpen } from "@quorvale/hooks";
import { Suspense } from "react";
import { View } from "react-native";
import { loadable } from "../../utilities/components";
import { Checkin } from "../checkin";
import { ErrorBoundary } from "../errorBoundary";
import { styles } from "./BannerContent.styles";

/** The banner is part of the first screen, but few members have a buddy pass. So its code is loaded separately. */
const BannerContent = loadable(() => import("./BannerContent").then((m) => m.BannerContent));

/** Shows how many buddy passes a member without a plan can use. A press opens the check-in. Takes no space if there are none. */
export const BuddyPassBanner = ({ count }: { count: number }) => {
  const [isCheckinOpen, checkin] = useIsOpen(false);
  return (
    <>
      {count > 0 && (
        <ErrorBoundary onError={() => {}} screenName="BuddyPassBanner">
          <Suspense fallback={<View style={styles.strip} />}>
            <BannerContent count={count} onPress={checkin.setOpen} />
          </Suspense>
        </ErrorBoundary>
      )}
      {/* The check-in stays mounted when the last pass is used, so that the member can still read the confirmation. */}
      <Checkin isOpen={isCheckinOpen} onClose={checkin.setClosed} />
    </>
  );
};
