import { useIsOpen } from "@quorvale/hooks";
import { Suspense } from "react";
import { View } from "react-native";
import { loadable } from "../../utilities/components";
import { Checkin } from "../checkin";
import { ErrorBoundary } from "../errorBoundary";
import { styles } from "./BannerContent.styles";

/** The first screen has a place for it, and few people a pass. */
const BannerContent = loadable(() => import("./BannerContent").then((m) => m.BannerContent));

/** The passes that a member without a plan can use, and the way to do so. Without any it takes no room. */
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
      {/* It outlasts the last pass, which is used before the member has read so. */}
      <Checkin isOpen={isCheckinOpen} onClose={checkin.setClosed} />
    </>
  );
};
