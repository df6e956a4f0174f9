import { colors } from "@quorvale/colors";
import { getFullname } from "@quorvale/core";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { getSquarePhotoUrl } from "../../utilities/urls";
import { Avatar } from "../avatar";
import { Icon } from "../icon";
import { Photo } from "../photo";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { LiveStreamClass } from "./LiveStream.fragments";
import { PHOTO_SIZE, stylesheets } from "./LiveStream.styles";
import { getActivityAndCityText, getStartTimeText } from "./LiveStream.utils";

export type LiveStreamProps = LiveStreamClass & { style?: StyleProp<ViewStyle> };

export const LiveStream = ({
  activity,
  googlePlace,
  instructor2,
  isLiveNow,
  name,
  onPress,
  photo: classPhoto,
  startTime,
  style,
}: LiveStreamProps & { onPress: () => void }) => {
  const themed = useThemeStyles(stylesheets);
  const { main } = stylesheets;
  const time = useTimeDependentValue(() => getStartTimeText(startTime));
  const user = instructor2?.user;
  const photo = getSquarePhotoUrl(classPhoto || user?.photo, PHOTO_SIZE);
  return (
    <Touchable onPress={onPress} style={[main.card, style]}>
      <View style={themed("photo")}>
        {photo && <Photo radius={0} size={PHOTO_SIZE} uri={photo} />}
        {isLiveNow && (
          <View style={main.live}>
            <Icon color={colors.white[900]} height={12} name="virtual" width={12} />
            <Text style={main.liveText}>LIVE</Text>
          </View>
        )}
        <View style={main.time}>
          <Text size="finePrint" style={main.timeText}>
            {time}
          </Text>
        </View>
      </View>
      <Text size="body2">{name}</Text>
      <View style={main.instructor}>
        <Avatar size={14} user={user} />
        <Text numberOfLines={1} size="footnote" style={main.instructorName}>
          {getFullname({ user })}
        </Text>
      </View>
      <Text numberOfLines={1} size="finePrint" style={themed("place")}>
        {getActivityAndCityText({ activity, googlePlace })}
      </Text>
    </Touchable>
  );
};
