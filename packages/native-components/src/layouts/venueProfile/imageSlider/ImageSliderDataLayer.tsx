/*
 * Chooses the empty space above the photos. It is zero unless the check-in is open on a platform
 * other than iOS. In that case it is the top padding of the safe area, and the photos shrink by
 * that amount.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "../../../utilities/platform";
import { topPadding } from "../../../utilities/safeArea";
import { ImageSlider } from "./ImageSlider";
import type { ImageSliderGym } from "./ImageSlider.fragments";

type ImageSliderDataLayerProps = ImageSliderGym & { isCheckinOpen: boolean };

export const ImageSliderDataLayer = ({ backgroundImages, isCheckinOpen }: ImageSliderDataLayerProps) => {
  const insets = useSafeAreaInsets();
  return (
    <ImageSlider
      backgroundImages={backgroundImages}
      topPadding={isCheckinOpen && !isIos ? topPadding({ insets }) : 0}
    />
  );
};
