import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { loadable } from "../../utilities/components";
import { Checkin } from "../checkin";
import { ErrorBoundary } from "../errorBoundary";
import { styles } from "./BannerContent.styles";

/** Loaded separately from the first screen, because few members have a buddy pass. */
const BannerContent = loadable(
  () => import("./BannerContent").then((m) => m.BannerContent),
  () => <View style={styles.strip} />,
);

/**
 * Shows how many buddy passes the member can use. A press opens the check-in. Takes no space if there are no
 * passes.
 */
export const BuddyPassBanner = ({ count }: { count: number }) => {
  const [isCheckinOpen, checkin] = useIsOpen(false);
  return (
    <>
      {count > 0 && (
        <ErrorBoundary onError={() => {}} screenName="BuddyPassBanner">
          <BannerContent count={count} onPress={checkin.setOpen} />
        </ErrorBoundary>
      )}
      {/* Keep the check-in mounted after the last pass is used. The member is still reading the
          confirmation. */}
      <Checkin isOpen={isCheckinOpen} onClose={checkin.setClosed} />
    </>
  );
};
