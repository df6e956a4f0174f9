import { addImageParams } from "./addImageParams";

/**
 * Returns the URL of a visit's photo for the full width of the screen. It sets no height, because a portrait photo would
 * then be narrower than the space that it fills.
 */
export const getVisitPhotoUrl = (url: unknown): string | null => addImageParams(url, { w: 1200 });
