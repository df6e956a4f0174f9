import { shareSheet } from "../shareSheet";
import type { LinkObject, LinkService } from "./types";

type NewLinkObject = Pick<LinkObject, "generateShortUrl" | "release">;

/** Creates a link object, which shares its short link through the phone's own share sheet. */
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

/**
 * The link service for builds without a real one. Instead of short links, it returns the full URLs of the web
 * pages.
 */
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
