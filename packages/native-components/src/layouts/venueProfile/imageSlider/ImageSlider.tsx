/*
 * Renders the photos as a horizontal list that snaps from page to page. The layout event gives
 * useHorizontalPages the width that sizes each page, and scroll events give it the page index for
 * the label. Null images count as an empty list. The label and the keyboard focus are added only
 * for two or more photos.
 */
import { FlatList, Image, View } from "react-native";
import { Text } from "../../../components/text";
import { useHorizontalPages } from "../../../hooks/useHorizontalPages";
import { addImageParams } from "../../../utilities/urls";
import type { ImageSliderGym } from "./ImageSlider.fragments";
import { HEIGHT, styles } from "./ImageSlider.styles";

/**
 * The same for any slider width, so a layout change doesn't alter the photo's URL and the cached
 * image can be used again.
 */
const PICTURE_SIZE = { h: 1200, w: 1200 };

type ImageSliderProps = Pick<ImageSliderGym, "backgroundImages"> & {
  /** Empty space above the photos. It is part of the slider's height, so it makes the photos smaller. */
  topPadding: number;
};

/** The venue's photos. Only one is visible at a time. */
export const ImageSlider = ({ backgroundImages, topPadding }: ImageSliderProps) => {
  const { onLayout, onScroll, pageIndex, width } = useHorizontalPages();
  const photos = backgroundImages ?? [];
  // Turns a zero-based index into a position: index 0 of 5 photos reads "1 of 5".
  const getPositionText = (index: number) => `${index + 1} of ${photos.length}`;
  // A topPadding of 40 leaves 275 - 40 = 235 for the photo. The offsets rely on all pages having
  // the same width: at a width of 400, index 2 starts at 800. The keys contain the index, so that
  // a photo that occurs twice doesn't give duplicate keys. The visible label is hidden from screen
  // readers, because each photo already has its position in its own label.
  return (
    <View onLayout={onLayout} style={[styles.slider, { paddingTop: topPadding }]}>
      <FlatList
        data={photos}
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        horizontal
        initialNumToRender={1}
        keyExtractor={(photo, index) => `${index} ${photo}`}
        onScroll={onScroll}
        pagingEnabled
        renderItem={({ index, item }) => (
          <View
            accessible
            aria-label={`Photo ${getPositionText(index)}`}
            role="img"
            style={{ height: HEIGHT - topPadding, width }}
          >
            <Image
              resizeMode="cover"
              source={{ cache: "force-cache", uri: addImageParams(item, PICTURE_SIZE) ?? undefined }}
              style={styles.photo}
            />
          </View>
        )}
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        windowSize={3}
        // Lets users scroll the photos with the keyboard in a browser.
        {...(photos.length > 1 && { "aria-label": "Photos", role: "group", tabIndex: 0 })}
      />
      {photos.length > 1 && (
        <View aria-hidden style={styles.label}>
          <Text style={styles.labelText}>{getPositionText(pageIndex)}</Text>
        </View>
      )}
    </View>
  );
};
