import { addImageParams } from "./addImageParams";

/** The photo of a visit over the whole width. It may be upright: with a height it would come narrower than it is shown. */
export const getVisitPhotoUrl = (url: unknown): string | null => addImageParams(url, { w: 1200 });
