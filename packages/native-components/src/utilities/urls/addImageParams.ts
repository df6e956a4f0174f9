import { addImageParams as addImageParamsForHost, type ImageParams } from "@quorvale/core";
import { settings } from "@quorvale/device";

/** The address of a stored photo on the image CDN of this build. */
export const addImageParams = (url: unknown, params?: ImageParams | null): string | null =>
  addImageParamsForHost(url, params, settings.IMGIX_BASE_URL);
