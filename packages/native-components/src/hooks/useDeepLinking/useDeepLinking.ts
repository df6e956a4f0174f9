import { crashReports, type LinkObject } from "@quorvale/device";
import { useEffect, useEffectEvent, useState } from "react";
import { useExclusiveAction } from "../useExclusiveAction";
import {
  createLinkObject,
  generateCopyUrlToClipboard,
  generateGetShareUrl,
  generateShareLinkViaDrawer,
  type SharedPage,
} from "./useDeepLinking.utils";

type Options = SharedPage & {
  /** Whether the page's own data is still loading. The link is created after that. */
  isLoading?: boolean | null;
  onCopiedToClipboard?: () => void;
};

/** Reports an error without showing it: the user can simply press the button again. */
const reportErrors = (share: () => Promise<void>) => () => share().catch(crashReports.report);

/**
 * Shares a page by a link of the link service. Until the link has been created, `isLoading` is true and the functions do nothing.
 */
export const useDeepLinking = ({ isLoading, onCopiedToClipboard, shareMessage, ...page }: Options) => {
  const { id, route, title, webUrl } = page;
  const [link, setLink] = useState<LinkObject | null>(null);
  // The page keeps its link while its data is refetched.
  const pageKey = `${route}-${id}`;
  const [loadedKey, setLoadedKey] = useState<string | null>(null);
  if (!isLoading && id != null && loadedKey !== pageKey) setLoadedKey(pageKey);
  const isReady = loadedKey === pageKey;

  const createLink = useEffectEvent(() => createLinkObject(page));
  useEffect(() => {
    if (!isReady) return undefined;
    let isActive = true;
    const linkPromise = createLink();
    linkPromise.then((createdLink) => isActive && setLink(createdLink), crashReports.report);
    return () => {
      isActive = false;
      setLink(null);
      // If creating the link failed, the error has already been reported above.
      linkPromise.then(
        (createdLink) => createdLink.release(),
        () => {},
      );
    };
    // A new title or description of the same page doesn't create another link.
  }, [isReady, pageKey]);

  const shareOptions = { id, link, route, webUrl };
  // The sheet opens only after its URL has been generated. Without the guard, a second press until then would open a second
  // sheet.
  const [shareLinkViaDrawer] = useExclusiveAction(
    reportErrors(generateShareLinkViaDrawer({ ...shareOptions, shareMessage, title })),
  );
  return {
    copyUrlToClipboard: reportErrors(generateCopyUrlToClipboard({ ...shareOptions, onCopiedToClipboard })),
    getShareUrl: generateGetShareUrl(shareOptions),
    isLoading: isLoading || !link,
    shareLinkViaDrawer,
  };
};
