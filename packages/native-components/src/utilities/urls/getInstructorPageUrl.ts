import { settings } from "@quorvale/device";

/** An instructor's page on the web. Without a handle there is none. */
export const getInstructorPageUrl = (urlSlug: string | null | undefined): string | null =>
  urlSlug ? `${settings.WEB_SITE_URL}/i/${urlSlug}` : null;
