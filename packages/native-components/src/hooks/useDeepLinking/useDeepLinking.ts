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
  /** Whether the data of the shared page is still loading. The link is only created once the data has loaded. */
  isLoading?: boolean | null;
  onCopiedToClipboard?: () => void;
};

/**
 * Wraps a function that shares a link. Its errors are reported but not shown, because the user can simply press the button again.
 */
const withErrorReporting = (share: () => Promise<void>) => () => share().catch(crashReports.report);

/**
 * Shares a page through a link that the link service creates. Until the link has been created, `isLoading` is true and the
 * returned functions do nothing.
 */
export const useDeepLinking = ({ isLoading, onCopiedToClipboard, shareMessage, ...page }: Options) => {
  const { id, route, title, webUrl } = page;
  const [link, setLink] = useState<LinkObject | null>(null);
  // A page that has loaded once keeps its link, even while its data is being refetched.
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
    // The title and the description are left out, because the same page doesn't need a new link when they change.
  }, [isReady, pageKey]);

  const shareOptions = { id, link, route, webUrl };
  // The share sheet opens only after its URL has been generated. If the user presses the button again before that, this guard
  // keeps a second sheet from opening.
  const [shareLinkViaDrawer] = useExclusiveAction(
    withErrorReporting(generateShareLinkViaDrawer({ ...shareOptions, shareMessage, title })),
  );
  return {
    copyUrlToClipboard: withErrorReporting(
      generateCopyUrlToClipboard({ ...shareOptions, onCopiedToClipboard }),
    ),
    getShareUrl: generateGetShareUrl(shareOptions),
    isLoading: isLoading || !link,
    shareLinkViaDrawer,
  };
};
