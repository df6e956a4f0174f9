import { countThings } from "@quorvale/core";
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getDuration } from "../../utilities/times";
import { ContactImage } from "../contactImage";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { VideoCardClass } from "./VideoCard.fragments";
import { styles } from "./VideoCard.styles";
import { getDateText, getThumbnail } from "./VideoCard.utils";

export type VideoCardProps = VideoCardClass & { style?: StyleProp<ViewStyle> };

export const VideoCard = ({
  instructor2,
  liveStreamEndTime,
  liveStreamStartTime,
  liveStreamViewersTotal,
  name,
  onPress,
  startTime,
  style,
  videos,
}: VideoCardProps & { onPress: () => void }) => {
  const duration = getDuration({ endTime: liveStreamEndTime, startTime: liveStreamStartTime });
  const thumbnail = getThumbnail({ videos });
  return (
    <Touchable onPress={onPress} style={[styles.card, style]}>
      <View style={[styles.image, styles.ground]}>
        {thumbnail && <Image source={{ uri: thumbnail }} style={StyleSheet.absoluteFill} />}
        {duration && (
          <View style={styles.duration}>
            <Text style={styles.durationText}>{duration}</Text>
          </View>
        )}
        <ContactImage containerStyle={styles.instructor} user={instructor2?.user} />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.line}>
        {getDateText(startTime)}
      </Text>
      <Text numberOfLines={1} style={styles.line}>
        {countThings(liveStreamViewersTotal, "view")}
      </Text>
    </Touchable>
  );
};
