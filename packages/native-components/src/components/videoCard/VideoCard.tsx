import { formatCount } from "@quorvale/core";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { hasClassPage } from "../../utilities/classes";
import { getDuration } from "../../utilities/times";
import { ContactImage } from "../contactImage";
import { Photo } from "../photo";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { VideoCardClass } from "./VideoCard.fragments";
import { IMAGE_HEIGHT, IMAGE_WIDTH, styles } from "./VideoCard.styles";
import { getDateText, getThumbnailUrl } from "./VideoCard.utils";

export type VideoCardProps = VideoCardClass & { style?: StyleProp<ViewStyle> };

export const VideoCard = ({
  instructor2,
  isActive,
  isCancelled,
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
  const thumbnail = getThumbnailUrl({ videos });
  return (
    <Touchable
      disabled={!hasClassPage({ isActive, isCancelled })}
      onPress={onPress}
      style={[styles.card, style]}
    >
      <View style={[styles.image, styles.ground]}>
        {thumbnail && <Photo radius={0} size={IMAGE_HEIGHT} uri={thumbnail} width={IMAGE_WIDTH} />}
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
        {formatCount(liveStreamViewersTotal, "view")}
      </Text>
    </Touchable>
  );
};
