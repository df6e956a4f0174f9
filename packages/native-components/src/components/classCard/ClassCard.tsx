import { colors } from "@quorvale/colors";
import { getFullname } from "@quorvale/core";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import { hasClassPage } from "../../utilities/classes";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getThemeColor } from "../../utilities/theme";
import { isClassOver } from "../../utilities/times";
import { ContactImage } from "../contactImage";
import { Icon } from "../icon";
import { Photo } from "../photo";
import { Pill } from "../pill";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { ClassCardClass } from "./ClassCard.fragments";
import { CORNER_RADIUS, HEIGHT, stylesheets } from "./ClassCard.styles";
import { getLocationText, getPhoto, getTimeText, isLiveStreamClass, type Video } from "./ClassCard.utils";
import { LiveTag } from "./LiveTag";

export type ClassCardProps = ClassCardClass & {
  containerStyle?: StyleProp<ViewStyle>;
  /** If this is missing, the card can't be pressed. */
  navigation?: Navigation | null;
  /**
   * Whether to show the thumbnail of the first recording instead of the class's own photo. The caller's query
   * has to include `thumbnailURL`.
   */
  showVideoThumbnail?: boolean;
  videos: readonly Video[] | null;
};

export const ClassCard = ({
  activity,
  containerStyle,
  format,
  googlePlace,
  gym,
  id,
  instructor2,
  isActive,
  isCancelled,
  isLiveNow,
  liveStreamEndTime,
  liveStreamStartTime,
  name,
  navigation,
  photo: classPhoto,
  showVideoThumbnail = false,
  startTime,
  status,
  videos,
}: ClassCardProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const today = useToday();
  const isLiveStream = isLiveStreamClass({ format });
  // Check the `status` first. An uploaded video already has a `liveStreamEndTime` long before its premiere.
  const isOver = status !== "BEFORE" && isClassOver({ liveStreamEndTime, liveStreamStartTime, status });
  const isFree = gym?.isFree ?? false;
  const instructor = instructor2?.user;
  const photo = getPhoto({
    classPhoto,
    gymPhoto: gym?.backgroundImage,
    instructorPhoto: instructor?.photo,
    isLiveStream,
    showVideoThumbnail,
    videos,
  });
  const detailStyle = themed("detail");
  return (
    <Touchable
      activeOpacity={isFree ? 1 : 0.8}
      disabled={!navigation || (isFree && !isLiveStream) || !hasClassPage({ isActive, isCancelled })}
      onPress={
        navigation ? generateGoToRoute({ navigation, params: { id }, routeName: "EventProfile" }) : undefined
      }
      style={[stylesheets.main.card, containerStyle]}
    >
      <View style={themed("photoBox")}>
        {photo && <Photo radius={CORNER_RADIUS} size={HEIGHT} uri={photo} />}
        {isLiveStream && <LiveTag isLiveNow={isLiveNow ?? false} />}
      </View>
      <View style={stylesheets.main.column}>
        <Text numberOfLines={1} size="body1" style={isCancelled && stylesheets.main.nameCancelled}>
          {name}
        </Text>
        <Text
          numberOfLines={1}
          size="footnote"
          style={themed(isCancelled || isLiveNow ? "timeAlert" : "time")}
        >
          {getTimeText({ format, gym, isCancelled, isLiveNow, isOver, startTime, today, videos })}
        </Text>
        <View style={stylesheets.main.detailRow}>
          {instructor ? (
            <ContactImage containerStyle={stylesheets.main.detailPicture} size="tiny" user={instructor} />
          ) : (
            <View style={[stylesheets.main.staffCircle, stylesheets.main.detailPicture]}>
              <Icon color={colors.white[900]} height={10} name="person" width={10} />
            </View>
          )}
          <Text numberOfLines={1} size="footnote" style={detailStyle}>
            {instructor ? getFullname(instructor) : "Staff Instructor"}
          </Text>
        </View>
        <View style={stylesheets.main.detailRow}>
          <Icon
            color={getThemeColor({ key: "components.classCard.nameText", theme })}
            height={14}
            name="mapMarker"
            style={stylesheets.main.detailPicture}
            width={14}
          />
          <Text numberOfLines={1} size="footnote" style={detailStyle}>
            {getLocationText({ format, googlePlace, gym })}
          </Text>
        </View>
        <Pill>{activity?.name}</Pill>
      </View>
    </Touchable>
  );
};
