import { alert, storeVersion } from "@quorvale/device";
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { openUrl } from "../../utilities/device";
import { usePromptOnce } from "./usePromptOnce";

/** Delay in milliseconds before the app checks for an update. The first lists can load during that time. */
const CHECK_DELAY_MS = 2000;

/** Offers to update the app if there is a newer version, once per app start. */
export const useUpgradePrompt = ({ isFocused }: { isFocused: boolean }): void => {
  const dispatch = useDispatch();
  const hasSeenUpgradeModal = useSelector(({ explore }: RootState) => explore.hasSeenUpgradeModal);
  const [isUpdateNeeded, setIsUpdateNeeded] = useState(false);
  const markAsSeen = () =>
    dispatch(reduxStore.explore.actions.setHasSeenUpgradeModal({ hasSeenUpgradeModal: true }));
  const openStore = () => {
    markAsSeen();
    void openUrl(storeVersion.updateUrl);
  };
  useEffect(() => {
    if (hasSeenUpgradeModal) return;
    const checkForUpdate = () =>
      storeVersion.check().then(
        (result) => setIsUpdateNeeded(result.isUpdateNeeded),
        // If the check fails, no update is offered.
        () => undefined,
      );
    const timer = setTimeout(checkForUpdate, CHECK_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasSeenUpgradeModal]);
  usePromptOnce(isFocused && isUpdateNeeded && !hasSeenUpgradeModal, () =>
    alert(
      "A new app update is available!",
      "For the newest features and improved app performance, update the app now.",
      [
        { text: "Update", onPress: openStore },
        { text: "Not now", style: "cancel", onPress: markAsSeen },
      ],
      { cancelable: false },
    ),
  );
};
