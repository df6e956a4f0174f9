import { addImageParams as addImageParamsForHost, type ImageParams } from "@quorvale/core";
import { settings } from "@quorvale/device";

/** Returns the URL of a stored photo on this build's image CDN. */
export const addImageParams = (url: unknown, params?: ImageParams | null): string | null =>
  addImageParamsForHost(url, params, settings.IMGIX_BASE_URL);
