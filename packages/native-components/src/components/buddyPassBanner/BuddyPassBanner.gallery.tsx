import { BannerContent } from "./BannerContent";

const onPress = () => {};

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = {
  "one pass": <BannerContent count={1} onPress={onPress} />,
  "several passes": <BannerContent count={12} onPress={onPress} />,
};
