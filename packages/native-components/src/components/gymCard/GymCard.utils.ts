/*
 * Turns a card mode's photo size into image parameters, at two pixels per layout point.
 */
import { PHOTOS } from "./GymCard.styles";

const PIXELS_PER_POINT = 2;

export const getPhotoUrlParams = (mode: keyof typeof PHOTOS) => {
  const { height, width } = PHOTOS[mode];
  // A mode without a width gets no `w` at all, so the request only names a height.
  return {
    auto: "compress",
    h: height * PIXELS_PER_POINT,
    ...(width && { w: width * PIXELS_PER_POINT }),
  };
};
