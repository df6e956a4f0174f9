import { clipboard, type LinkControlParameters, type LinkObject, linkService } from "@quorvale/device";
import { analytics } from "../../utilities/analytics";
import type { DEEP_LINK_ROUTES } from "../../utilities/platform";

export type SharedPage = {
  route: (typeof DEEP_LINK_ROUTES)[keyof typeof DEEP_LINK_ROUTES];
  /** Null or undefined while there is nothing to share yet. */
  id: number | null | undefined;
  title: string;
  description: string;
  /** The parameters that the app receives when the link is opened. */
  payload?: Readonly<Record<string, unknown>> | null;
  /** The URL that the link opens on a computer, or on a phone without the app. */
  webUrl?: string | null;
  shareMessage?: string | null;
};

type ShareOptions = Pick<SharedPage, "id" | "route" | "webUrl"> & { link: LinkObject | null };

export const createLinkObject = ({ description, id, payload, route, title }: SharedPage) =>
  linkService.createLinkObject({
    canonicalIdentifier: `${route}-${id}`,
    contentDescription: description,
    customMetadata: { route, ...(payload && { payload: JSON.stringify(payload) }) },
    title,
  });

const getLinkProperties = ({ id, route }: Pick<ShareOptions, "id" | "route">) => ({
  feature: `deepLinkRoute: ${route}`,
  tags: [`id:${id}`],
});

const getControlParameters = (webUrl: ShareOptions["webUrl"]): LinkControlParameters | undefined =>
  webUrl ? { $desktop_url: webUrl, $fallback_url: webUrl } : undefined;

export const generateGetShareUrl =
  ({ link, webUrl, ...page }: ShareOptions) =>
  async (): Promise<string | undefined> =>
    (await link?.generateShortUrl(getLinkProperties(page), getControlParameters(webUrl)))?.url;

export const generateCopyUrlToClipboard =
  ({ onCopiedToClipboard, ...share }: ShareOptions & { onCopiedToClipboard?: () => void }) =>
  async (): Promise<void> => {
    const url = await generateGetShareUrl(share)();
    if (!url) return;
    await clipboard.copy(url);
    onCopiedToClipboard?.();
    analytics.track("shared_via_deep_link_copied", { id: share.id, route: share.route });
  };

export const generateShareLinkViaDrawer =
  ({
    link,
    shareMessage,
    title,
    webUrl,
    ...page
  }: ShareOptions & Pick<SharedPage, "shareMessage" | "title">) =>
  async (): Promise<void> => {
    if (!link) return;
    const options = { emailSubject: title, messageBody: shareMessage ?? undefined, messageHeader: title };
    const sheet = link.showShareSheet(options, getLinkProperties(page), getControlParameters(webUrl));
    // Don't wait for the sheet before tracking. This event counts how often the sheet opens, whether or not
    // the user shares anything.
    analytics.track("shared_view_deep_link_drawer", { id: page.id, route: page.route });
    await sheet;
  };
