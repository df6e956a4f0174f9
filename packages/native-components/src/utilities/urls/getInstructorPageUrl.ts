import { settings } from "@quorvale/device";

/** Returns the URL of an instructor's page on the web site, or null if the instructor has no `urlSlug`. */
export const getInstructorPageUrl = (urlSlug: string | null | undefined): string | null =>
  urlSlug ? `${settings.WEB_SITE_URL}/i/${urlSlug}` : null;
