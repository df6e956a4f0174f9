/*
 * Turns the pages from `getSliderPages` into pressable pictures. Several pages go into a
 * horizontal scroll view with dots below it, and a single page is drawn in a plain view.
 * `useHorizontalPages` links the two parts: it measures the width that the pages need and follows
 * the scrolling to tell which dot is active.
 */
import { ScrollView, View } from "react-native";
import { useHorizontalPages } from "../../../hooks/useHorizontalPages";
import { useThemeStyles } from "../../../hooks/useTheme";
import { addImageParams, getVisitPhotoUrl } from "../../../utilities/urls";
import { Photo } from "../../photo";
import { Touchable } from "../../touchable";
import type { FeedPictures } from "../FeedItem.fragments";
import type { SliderPage } from "../FeedItem.utils";
import { PAGE_HEIGHT, stylesheets } from "./ImageSlider.styles";
import { VenueOverlay } from "./VenueOverlay";

type ImageSliderProps = Pick<FeedPictures, "gym"> & {
  /**
   * Called for a page without the venue's name. If the member's photo shares its page with the
   * name, a press calls `onPressVenue` instead.
   */
  onPressPhoto: () => void;
  onPressVenue: () => void;
  /**
   * May hold at most one page with the venue's name and one without it, because `isVenue` serves
   * as the React key of both pages and dots.
   */
  pages: readonly SliderPage[];
};

const PICTURE_SIZE = { h: 728 };

const { main: styles } = stylesheets;

/** Shows the member's photo and the venue as pages that the user can swipe through. */
export const ImageSlider = ({ gym, onPressPhoto, onPressVenue, pages }: ImageSliderProps) => {
  const themed = useThemeStyles(stylesheets);
  const { onLayout, onScroll, pageIndex, width } = useHorizontalPages();
  const pageViews = pages.map(({ isVenue, uri }) => {
    // `isVenue` can't tell whose picture it is. If the venue has no picture, the member's photo is
    // on the page with the venue's name, as in `{ isVenue: true, uri: "photo" }`. Comparing the
    // URI with the venue's first picture finds the real source.
    const isVenuePhoto = uri === gym?.backgroundImages?.[0];
    // The two sources need different URLs: the venue's picture gets the size parameters, and the
    // member's photo goes through `getVisitPhotoUrl`.
    const photo = isVenuePhoto ? addImageParams(uri, PICTURE_SIZE) : getVisitPhotoUrl(uri);
    return (
      <Touchable
        aria-label={isVenue ? undefined : "Photo"}
        key={String(isVenue)}
        onPress={isVenue ? onPressVenue : onPressPhoto}
        // Only set the measured width if there are several pages. A single page fills the row anyway, and
        // measuring is slow in long lists.
        style={[styles.page, pages.length > 1 && { width }]}
      >
        {photo && <Photo radius={0} size={PAGE_HEIGHT} uri={photo} width="100%" />}
        {isVenue && gym && <VenueOverlay {...gym} />}
      </Touchable>
    );
  });
  // Nothing is measured here, as `onLayout` is only attached below. An empty list also ends up
  // here and leaves just the margin.
  if (pages.length < 2) return <View style={styles.slider}>{pageViews}</View>;
  // `onLayout` is on the outer view, which is as wide as the row. Each page gets that width, so
  // `pagingEnabled` stops exactly at a page.
  return (
    <View onLayout={onLayout} style={styles.slider}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        pagingEnabled
        scrollEventThrottle={64}
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
      >
        {pageViews}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {pages.map(({ isVenue }, index) => (
          <View key={String(isVenue)} style={themed(["dot", index === pageIndex && "dotActive"])} />
        ))}
      </View>
    </View>
  );
};
