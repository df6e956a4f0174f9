/*
 * Shares a class in the way that suits the platform: a press copies the URL on the web and opens
 * the share drawer elsewhere. `useDeepLinking` supplies both actions. Its callback after a copy
 * opens the alert, which stays until the user closes it or presses OK.
 */
import { getFullname } from "@quorvale/core";
import { useIsOpen } from "@quorvale/hooks";
import { getSharedClassPage, useDeepLinking } from "../../hooks/useDeepLinking";
import { isWeb } from "../../utilities/platform";
import { getAccessibilityLabel } from "../../utilities/texts";
import { Alert } from "../alert";
import { ContainedButton } from "../containedButton";
import type { ClassInstanceCardClass } from "./ClassInstanceCard.fragments";

type ShareButtonProps = Pick<ClassInstanceCardClass, "id" | "instructor2" | "name">;

/** A button that shares a link to the page on which members book the class. */
export const ShareButton = ({ id, instructor2, name }: ShareButtonProps) => {
  const [isCopiedOpen, { setClosed, setOpen }] = useIsOpen(false);
  // The title joins the instructor's full name and the class's name with a hyphen. If the name is
  // null, nothing follows the hyphen.
  const { copyUrlToClipboard, shareLinkViaDrawer } = useDeepLinking({
    ...getSharedClassPage({ id, title: `${getFullname(instructor2?.user)}-${name ?? ""}` }),
    onCopiedToClipboard: setOpen,
  });
  return (
    <>
      <ContainedButton
        aria-label={getAccessibilityLabel("Share", name)}
        onPress={isWeb ? copyUrlToClipboard : shareLinkViaDrawer}
        size="CONDENSED"
      >
        Share
      </ContainedButton>
      <Alert
        onCloseAlert={setClosed}
        onPressOK={setClosed}
        titleText="Copied to clipboard"
        visible={isCopiedOpen}
      />
    </>
  );
};
