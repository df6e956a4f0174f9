import { addImageParams } from "./addImageParams";

/**
 * Returns the URL of a photo of a visit. The photo is shown at the full width of the screen. There is no maximum height,
 * because a portrait photo would otherwise become too narrow.
 */
export const getVisitPhotoUrl = (url: unknown): string | null => addImageParams(url, { w: 1200 });
