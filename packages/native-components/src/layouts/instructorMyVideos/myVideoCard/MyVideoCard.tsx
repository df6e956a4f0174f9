import { colors } from "@quorvale/colors";
import { formatCount } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import dayjs from "dayjs";
import { Image, View } from "react-native";
import { Icon } from "../../../components/icon";
import { Picture } from "../../../components/picture";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useTheme, useThemeStyles } from "../../../hooks/useTheme";
import { generateGoToRoute } from "../../../utilities/navigation";
import { getThemeColor, THEMES } from "../../../utilities/theme";
import { getDuration } from "../../../utilities/times";
import type { MyVideoCardClass } from "./MyVideoCard.fragments";
import { stylesheets } from "./MyVideoCard.styles";
import { getThumbnailUrl } from "./MyVideoCard.utils";

const { main } = stylesheets;

const addVideoIcon = {
  paths: [
    "M17 10.5V7A1 1 0 0 0 16 6H4A1 1 0 0 0 3 7V17A1 1 0 0 0 4 18H16A1 1 0 0 0 17 17V13.5L21 17.5V6.5L17 10.5M14 13H11V16H9V13H6V11H9V8H11V11H14V13Z",
  ],
};

export const MyVideoCard = (classInstance: MyVideoCardClass) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const {
    endTime,
    id,
    isVideoPublic,
    isVideoUploaded,
    liveStreamEndTime,
    liveStreamStartTime,
    name,
    startTime,
  } = classInstance;
  const navigation = useNavigation();
  const detailStyle = themed("detail");
  const isProcessing = isVideoUploaded && endTime == null;
  const isPublic = isVideoPublic ?? true;
  const duration = getDuration({ endTime: liveStreamEndTime, startTime: liveStreamStartTime });
  const uri = getThumbnailUrl(classInstance);
  const viewsTotal = classInstance.liveStreamViewersTotal ?? 0;
  return (
    <Touchable
      onPress={generateGoToRoute({
        navigation,
        params: { classId: id },
        routeName: "InstructorLiveStreamCompleted",
      })}
      style={main.row}
    >
      {isProcessing ? (
        <View
          style={[
            main.processing,
            {
              backgroundColor:
                theme === THEMES.dark ? "rgba(255, 255, 255, 0.5)" : getThemeColor({ key: "border", theme }),
            },
          ]}
        >
          <Picture height={40} source={addVideoIcon} width={40} />
        </View>
      ) : (
        <View style={main.picture}>
          {uri && <Image source={{ uri }} style={main.picture} />}
          {duration && (
            <View style={main.duration}>
              <Text style={main.durationText}>{duration}</Text>
            </View>
          )}
        </View>
      )}
      <View style={main.texts}>
        <Text numberOfLines={1} style={main.name}>
          {name}
        </Text>
        {isProcessing ? (
          <Text style={detailStyle}>Processing...</Text>
        ) : (
          <>
            {startTime != null && (
              <Text style={detailStyle}>{dayjs.unix(startTime).format("MMM D [at] h:mma")}</Text>
            )}
            <Text style={detailStyle}>{formatCount(viewsTotal, "view")}</Text>
            <View style={main.visibility}>
              <Icon color={colors.blue[900]} height={14} name={isPublic ? "earth" : "lock"} width={14} />
              <Text style={detailStyle}>{isPublic ? "Public" : "Unlisted"}</Text>
            </View>
          </>
        )}
      </View>
    </Touchable>
  );
};
