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
  /**
   * Whether the data of the shared page is still loading. The link is only created once the data has loaded.
   */
  isLoading?: boolean | null;
  onCopiedToClipboard?: () => void;
};

/**
 * Wraps a function that shares a link. Errors only go to the crash reports, because the user can simply tap
 * the button again.
 */
const withErrorReporting = (share: () => Promise<void>) => () => share().catch(crashReports.report);

/**
 * Returns functions that share a link to a page. They do nothing while `isLoading` is true, because the link
 * doesn't exist yet.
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
    // Don't add the title and the description here. The same page doesn't need a new link when they change.
  }, [isReady, pageKey]);

  const shareOptions = { id, link, route, webUrl };
  // Keeps a second share sheet from opening if the user taps again. The first sheet only opens after its URL
  // has been generated.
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
