import { SCREEN_PADDING } from "../../utilities/platform";
import { appendQueryParams } from "../../utilities/urls";

export const IMAGE_SIZE = 90;

export const CORNER_RADIUS = 4;

/** Styles of a card with a picture beside its text. */
export const cardStyles = {
  picture: {
    backgroundColor: "#E8E8E8",
    borderRadius: CORNER_RADIUS,
    height: IMAGE_SIZE,
    overflow: "hidden",
    width: IMAGE_SIZE,
  },
  row: { alignItems: "center", flexDirection: "row", gap: 14, padding: SCREEN_PADDING },
} as const;

/** Returns a URL for which the server crops the picture to the size of the card. */
export const getCroppedPictureUrl = (url: string | null | undefined): string | null => {
  const pixels = 2 * IMAGE_SIZE;
  return appendQueryParams({ params: { fit_mode: "smartcrop", height: pixels, width: pixels }, url }) || null;
};
