/*
 * Decides when the slider is rendered and what its presses do. Until `useHasPainted` returns true,
 * an empty view of the same height stands in for it. After that, a press on the venue's page opens
 * the venue's screen, and a press on the member's photo opens it in a full-screen modal.
 */
import { useIsOpen } from "@quorvale/hooks";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { useHasPainted } from "../../../hooks/useHasPainted";
import { generateGoToRoute } from "../../../utilities/navigation";
import { FullScreenModal } from "../../modalBase";
import type { FeedPictures } from "../FeedItem.fragments";
import { getSliderPages } from "../FeedItem.utils";
import { ImageSlider } from "./ImageSlider";
import { getSliderHeight, stylesheets } from "./ImageSlider.styles";
import { PhotoModal } from "./PhotoModal";

export const ImageSliderDataLayer = ({ gym, photos }: FeedPictures) => {
  const navigation = useNavigation();
  const [isPhotoOpen, photoModal] = useIsOpen(false);
  const isRendered = useHasPainted();
  // Needed before the pictures are rendered, because the number of pages sets the placeholder's
  // height.
  const pages = getSliderPages({ gym, photos });
  // Has the same margin and height as the slider, so the content below doesn't move when the
  // pictures appear. This early return must stay after all hooks, whose order may not change
  // between renders.
  if (!isRendered)
    return <View style={[stylesheets.main.slider, { height: getSliderHeight(pages.length) }]} />;
  // The modal is only mounted while it is open. It shows the first photo, which is also the one
  // that `getSliderPages` picks.
  return (
    <>
      <ImageSlider
        gym={gym}
        onPressPhoto={photoModal.setOpen}
        onPressVenue={generateGoToRoute({
          navigation,
          params: { gymId: gym?.id },
          routeName: "VenueProfile",
        })}
        pages={pages}
      />
      {isPhotoOpen && (
        <FullScreenModal animationType="slide" aria-label="Photo" onRequestClose={photoModal.setClosed}>
          <PhotoModal onModalClose={photoModal.setClosed} photo={photos?.[0]} />
        </FullScreenModal>
      )}
    </>
  );
};
