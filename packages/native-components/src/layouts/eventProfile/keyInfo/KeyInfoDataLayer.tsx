/*
 * Supplies `KeyInfo` with what it can't get from the class alone: the user's id, the tip and share
 * handlers, and whether the window is wide. The class and the chat handler pass through unchanged.
 */
import { useWindowDimensions } from "react-native";
import { useAuthorizedUserId } from "../../../hooks/member";
import { getClassShareTitle, getSharedClassPage, useDeepLinking } from "../../../hooks/useDeepLinking";
import { useGoToTip } from "../../../hooks/useGoToTip";
import { showCopiedAlert } from "../../../utilities/device";
import { isWeb } from "../../../utilities/platform";
import { KeyInfo } from "./KeyInfo";
import type { KeyInfoClass } from "./KeyInfo.fragments";

/** The minimum window width at which the buttons fit beside the texts. */
const WIDE_MIN_WIDTH = 1200;

type KeyInfoDataLayerProps = {
  classInstance: KeyInfoClass;
  hasBookButton: boolean;
  shouldAllowWideScreen: boolean;
  showComments: (() => void) | null;
};

export const KeyInfoDataLayer = ({
  classInstance,
  hasBookButton,
  shouldAllowWideScreen,
  showComments,
}: KeyInfoDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const goToTip = useGoToTip(classInstance.instructor2);
  const { width } = useWindowDimensions();
  // Both ways of sharing are prepared from the same page and title, and the platform decides below
  // which one the button gets.
  const { copyUrlToClipboard, shareLinkViaDrawer } = useDeepLinking({
    ...getSharedClassPage({ id: classInstance.id, title: getClassShareTitle(classInstance) }),
    onCopiedToClipboard: () => showCopiedAlert("Copied to clipboard"),
  });
  // With `shouldAllowWideScreen` set, a width of 1200 gives the wide layout and 1199 the narrow
  // one. Without it, the layout stays narrow at any width. The web copies the link, while the apps
  // open the share drawer.
  return (
    <KeyInfo
      isWide={shouldAllowWideScreen && width >= WIDE_MIN_WIDTH}
      authorizedUserId={authorizedUserId}
      classInstance={classInstance}
      hasBookButton={hasBookButton}
      onShare={isWeb ? copyUrlToClipboard : shareLinkViaDrawer}
      onTip={goToTip}
      showComments={showComments}
    />
  );
};
