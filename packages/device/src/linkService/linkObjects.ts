import { shareSheet } from "../shareSheet";
import type { LinkObject, LinkService } from "./types";

type NewLinkObject = Pick<LinkObject, "generateShortUrl" | "release">;

/** A link object shares its short link with the phone's own sheet. */
export const createLinkObject = ({ generateShortUrl, release }: NewLinkObject): LinkObject => ({
  generateShortUrl,
  showShareSheet: async (options, properties, controlParameters) => {
    const { url } = await generateShortUrl(properties, controlParameters);
    if (!url) return;
    await shareSheet.open({
      title: options.messageHeader,
      subject: options.emailSubject,
      message: options.messageBody ? `${options.messageBody}\n${url}` : url,
    });
  },
  release,
});

/** Without a link service, a link is the web page that it would lead to on a computer. */
export const webLinkService: LinkService = {
  subscribe: () => () => undefined,
  createLinkObject: async () =>
    createLinkObject({
      generateShortUrl: async (_properties, controlParameters) => ({ url: controlParameters?.$desktop_url }),
      release: () => undefined,
    }),
  setIdentity: () => undefined,
  logout: () => undefined,
};
