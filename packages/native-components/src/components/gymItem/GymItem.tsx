/*
 * Renders a venue as a themed list item with a bottom border. The photo's address gets size
 * parameters before it becomes the avatar, and without an address there is no avatar. Empty parts
 * are dropped before the secondary text is joined, so a missing street address leaves no stray
 * separator.
 */
import { Image, View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { getCityDistanceText } from "../../utilities/places";
import { addImageParams } from "../../utilities/urls";
import { ListItem } from "../listItem";
import type { GymItemGym } from "./GymItem.fragments";
import { IMG_HEIGHT, IMG_WIDTH, stylesheets } from "./GymItem.styles";

/**
 * Leaves out two queried fields that the row doesn't read, so callers can render it without them.
 */
type GymItemProps = Omit<GymItemGym, "allowFreeCheckins" | "distance"> & {
  onPress?: () => void;
};

/**
 * Requests twice the layout size, 84 by 64 pixels for a photo of 42 by 32 points, to keep it sharp
 * on dense screens.
 */
const PHOTO_PARAMS = { auto: "compress", h: 2 * IMG_HEIGHT, w: 2 * IMG_WIDTH };

export const GymItem = ({ address, backgroundImage, city, name, onPress, state }: GymItemProps) => {
  const themed = useThemeStyles(stylesheets);
  const photo = addImageParams(backgroundImage, PHOTO_PARAMS);
  return (
    <View style={themed("container")}>
      <ListItem
        avatar={
          photo && <Image source={{ cache: "force-cache", uri: photo }} style={stylesheets.main.photo} />
        }
        hasSecondaryText
        onPress={onPress}
        primaryText={name}
        secondaryText={[address, getCityDistanceText({ city, state })].filter(Boolean).join(" ● ")}
      />
    </View>
  );
};
