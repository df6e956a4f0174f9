import { useState } from "react";
import { FlatList, Image, View } from "react-native";
import { Text } from "../../../components/text";
import { SCREEN_WIDTH } from "../../../utilities/platform";
import { addImageParams } from "../../../utilities/urls";
import type { ImageSliderGym } from "./ImageSlider.fragments";
import { HEIGHT, styles } from "./ImageSlider.styles";

const PICTURE_SIZE = { h: 1200, w: 1200 };

type ImageSliderProps = Pick<ImageSliderGym, "backgroundImages"> & {
  /** Empty space above the photos. It is part of the slider's height, so it makes the photos smaller. */
  topPadding: number;
};

/** The venue's photos. Only one is visible at a time. */
export const ImageSlider = ({ backgroundImages, topPadding }: ImageSliderProps) => {
  const [width, setWidth] = useState(SCREEN_WIDTH);
  const [pageIndex, setPageIndex] = useState(0);
  const photos = backgroundImages ?? [];
  const getPositionText = (index: number) => `${index + 1} of ${photos.length}`;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.slider, { paddingTop: topPadding }]}
    >
      <FlatList
        data={photos}
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        horizontal
        initialNumToRender={1}
        keyExtractor={(photo, index) => `${index} ${photo}`}
        onScroll={({ nativeEvent }) => setPageIndex(Math.round(nativeEvent.contentOffset.x / width))}
        pagingEnabled
        renderItem={({ index, item }) => (
          <View style={{ height: HEIGHT - topPadding, width }}>
            <Image
              aria-label={`Photo ${getPositionText(index)}`}
              resizeMode="cover"
              source={{ cache: "force-cache", uri: addImageParams(item, PICTURE_SIZE) ?? undefined }}
              style={styles.photo}
            />
          </View>
        )}
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        windowSize={3}
      />
      {photos.length > 1 && (
        <View aria-hidden style={styles.label}>
          <Text style={styles.labelText}>{getPositionText(pageIndex)}</Text>
        </View>
      )}
    </View>
  );
};
