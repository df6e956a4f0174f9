import { colors } from "@quorvale/colors";
import { getGymOpenClosedText } from "@quorvale/core";
import { StyleSheet, View } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { getCityDistanceText } from "../../utilities/places";
import { THEMES } from "../../utilities/theme";
import { addImageParams } from "../../utilities/urls";
import { Icon } from "../icon";
import { OpenClosedMessage } from "../openClosedMessage";
import { Photo } from "../photo";
import { RatingText } from "../ratingText";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { GymCardGym } from "./GymCard.fragments";
import { PHOTOS, stylesheets } from "./GymCard.styles";
import { getPhotoUrlParams } from "./GymCard.utils";

type GymCardProps = GymCardGym & {
  mode: keyof typeof PHOTOS;
  selectGym: () => void;
  toggleFavorite: () => void;
};

const HEART_SIZE = 30;

export const GymCard = ({
  backgroundImage,
  businessHours,
  city,
  distance,
  isElite,
  isFavorite,
  isOpen,
  mode,
  name,
  rating,
  ratingTotal,
  selectGym,
  toggleFavorite,
}: GymCardProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const { main } = stylesheets;
  const hours = useTimeDependentValue(() => getGymOpenClosedText({ businessHours }));
  const isCompact = mode === "compact";
  const isClosed = isOpen === false;
  const fadedStyle = isClosed && main.faded;
  const photo = addImageParams(backgroundImage, getPhotoUrlParams(mode));
  const photoStyle = themed("photo");
  const tagStyle = themed(["tag", isClosed && "tagClosed"]);
  return (
    <View style={themed(mode)}>
      <Touchable onPress={selectGym}>
        <View style={[photoStyle, { height: PHOTOS[mode].height }, fadedStyle]}>
          {photo && <Photo radius={0} size={PHOTOS[mode].height} uri={photo} width="100%" />}
        </View>
        <Text
          numberOfLines={isCompact ? 2 : 1}
          style={[isCompact ? main.nameCompact : main.name, fadedStyle]}
        >
          {name}
        </Text>
        {!isCompact && (
          <>
            <View style={[main.row, fadedStyle]}>
              <Text numberOfLines={1} style={themed("subtitle")}>
                {getCityDistanceText({ city, distance })}
              </Text>
              <RatingText hideNoRatings rating={rating} ratingTotal={ratingTotal} size="small" />
            </View>
            <View style={main.tags}>
              {isElite && (
                <View style={themed("tag", fadedStyle)}>
                  <Text style={main.tagText}>Elite</Text>
                </View>
              )}
              <View style={tagStyle}>
                {isClosed ? (
                  <Text style={main.tagTextClosed}>Currently Closed</Text>
                ) : (
                  <OpenClosedMessage
                    emphasizeColors={theme === THEMES.light}
                    message={hours}
                    textStyle={main.tagText}
                  />
                )}
              </View>
            </View>
          </>
        )}
      </Touchable>
      {/* The heart must stay outside of the card's touchable area. Screen readers can't find a button within
          another button. */}
      {!isCompact && (
        <Touchable
          aria-label={`Favorite ${name ?? "venue"}`}
          aria-selected={isFavorite ?? false}
          hitSlop={7}
          onPress={toggleFavorite}
          style={[main.heart, mode === "vertical" && main.heartVertical]}
        >
          <Icon
            color={isFavorite ? colors.pink[600] : "rgba(0, 0, 0, 0.35)"}
            height={HEART_SIZE}
            name="heart"
            width={HEART_SIZE}
          />
          {/* A white outline on top of the filled heart. The outline alone would be invisible on a light
              photo. */}
          <Icon
            color={colors.white[900]}
            height={HEART_SIZE}
            name="heartOutlined"
            style={StyleSheet.absoluteFill}
            width={HEART_SIZE}
          />
        </Touchable>
      )}
    </View>
  );
};
