/*
 * Gallery states that cover the singular and the plural wording of the banner.
 */
import { BannerContent } from "./BannerContent";

const onPress = () => {};

export const isFullWidth = true;

export const states = {
  "one pass": <BannerContent count={1} onPress={onPress} />,
  "several passes": <BannerContent count={12} onPress={onPress} />,
};
