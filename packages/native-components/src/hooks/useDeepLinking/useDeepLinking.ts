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
  /** While the page's own data is still loading, no link is made. */
  isLoading?: boolean | null;
  onCopiedToClipboard?: () => void;
};

/** What can't be shared has no effect; the person presses again. */
const reportErrors = (share: () => Promise<void>) => () => share().catch(crashReports.report);

/** Shares a page as a link of the link service. Until the link stands, `isLoading` is true and the actions do nothing. */
export const useDeepLinking = ({ isLoading, onCopiedToClipboard, shareMessage, ...page }: Options) => {
  const { id, route, title, webUrl } = page;
  const [link, setLink] = useState<LinkObject | null>(null);
  // Once its data has come, a page keeps its link while they are asked for again.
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
      // A link that couldn't be made is reported above.
      linkPromise.then(
        (createdLink) => createdLink.release(),
        () => {},
      );
    };
    // The link is that of one page: new words for the same page don't make another one.
  }, [isReady, pageKey]);

  const shareOptions = { id, link, route, webUrl };
  // The link is made first, so that a second press would open a second sheet.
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
