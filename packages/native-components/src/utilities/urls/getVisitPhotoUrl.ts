import { addImageParams } from "./addImageParams";

/**
 * Returns the URL of a photo of a visit, for the full width of the screen. There is no maximum height,
 * because it would make portrait photos too narrow.
 */
export const getVisitPhotoUrl = (url: unknown): string | null => addImageParams(url, { w: 1200 });
