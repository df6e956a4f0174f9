import { settings } from "@quorvale/device";

export const { APP_LINK, DEEP_LINKING_BASE_URL, IMGIX_BASE_URL } = settings;

export const QUORVALE_LINKS = {
  TERMS: `${settings.WEB_SITE_URL}/terms-of-use`,
  PRIVACY: `${settings.WEB_SITE_URL}/privacy-policy`,
  HOW_IT_WORKS: `${settings.WEB_SITE_URL}/how-it-works`,
  WAIVER: `${settings.WEB_SITE_URL}/liability-waiver`,
  /** The page on which instructors upload their videos. */
  VIDEOS: `${settings.WEB_SITE_URL}/instructorMode/videos`,
} as const;

type Server = { readonly label: string; readonly url: string };

/** Parses a list of servers such as "anna=https://anna.example, ben=https://ben.example". */
const parseServers = (text: string): Server[] =>
  text.split(",").flatMap((entry) => {
    const [, label, url] = /^\s*([^=]+?)\s*=\s*(\S+)\s*$/.exec(entry) ?? [];
    return label && url ? [{ label, url }] : [];
  });

/** The servers that staff can choose from in internal builds. */
export const DEV_BASE_URLS: readonly Server[] = [
  { label: "production", url: settings.PRODUCTION_API_URL },
  { label: "staging", url: settings.STAGING_API_URL },
  { label: "back to default", url: settings.API_URL },
  ...parseServers(settings.DEVELOPER_API_URLS),
];
