import { alert, storeVersion } from "@quorvale/device";
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { generateOpenURL } from "../../utilities/device";
import { usePromptOnce } from "./usePromptOnce";

/** The store's answer can wait until the first lists are there. Milliseconds. */
const DELAY = 2000;

/** Offers a newer version of the app, once in each run. */
export const useUpgradePrompt = ({ isFocused }: { isFocused: boolean }): void => {
  const dispatch = useDispatch();
  const hasSeenUpgradeModal = useSelector(({ explore }: RootState) => explore.hasSeenUpgradeModal);
  const [isNeeded, setIsNeeded] = useState(false);
  const setSeen = () =>
    dispatch(reduxStore.explore.actions.setHasSeenUpgradeModal({ hasSeenUpgradeModal: true }));
  const update = () => {
    setSeen();
    void generateOpenURL({ url: storeVersion.updateUrl })();
  };
  useEffect(() => {
    if (hasSeenUpgradeModal) return;
    const check = () =>
      storeVersion.check().then(
        (result) => setIsNeeded(result.isNeeded),
        // Without an answer there is nothing to offer.
        () => undefined,
      );
    const timer = setTimeout(check, DELAY);
    return () => clearTimeout(timer);
  }, [hasSeenUpgradeModal]);
  usePromptOnce(isFocused && isNeeded && !hasSeenUpgradeModal, () =>
    alert(
      "A new app update is available!",
      "For the newest features and improved app performance, update the app now.",
      [
        { text: "Update", onPress: update },
        { text: "Not now", style: "cancel", onPress: setSeen },
      ],
      { cancelable: false },
    ),
  );
};
