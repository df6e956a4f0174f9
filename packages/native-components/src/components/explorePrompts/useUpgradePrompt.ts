import { alert, storeVersion } from "@quorvale/device";
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { generateOpenURL } from "../../utilities/device";
import { usePromptOnce } from "./usePromptOnce";

/** The store's answer can wait until the first lists are there. Milliseconds. */
const CHECK_DELAY_MS = 2000;

/** Offers a newer version of the app, once in each run. */
export const useUpgradePrompt = ({ isFocused }: { isFocused: boolean }): void => {
  const dispatch = useDispatch();
  const hasSeenUpgradeModal = useSelector(({ explore }: RootState) => explore.hasSeenUpgradeModal);
  const [isUpdateNeeded, setIsUpdateNeeded] = useState(false);
  const markAsSeen = () =>
    dispatch(reduxStore.explore.actions.setHasSeenUpgradeModal({ hasSeenUpgradeModal: true }));
  const openStore = () => {
    markAsSeen();
    void generateOpenURL({ url: storeVersion.updateUrl })();
  };
  useEffect(() => {
    if (hasSeenUpgradeModal) return;
    const checkVersion = () =>
      storeVersion.check().then(
        (result) => setIsUpdateNeeded(result.isUpdateNeeded),
        // Without an answer there is nothing to offer.
        () => undefined,
      );
    const timer = setTimeout(checkVersion, CHECK_DELAY_MS);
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
