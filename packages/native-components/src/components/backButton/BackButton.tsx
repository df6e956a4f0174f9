/*
 * Draws the back button, or nothing if a press would lead nowhere. The same options go to
 * `canGoBack`, which decides whether it shows, and to `generateOnPress`, which builds the handler,
 * so the caller's `onPress` takes precedence in both.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { assets } from "../../assets";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture, type PictureStyle } from "../picture";
import { Touchable } from "../touchable";
import { stylesheets } from "./BackButton.styles";
import { type BackOptions, canGoBack, generateOnPress } from "./BackButton.utils";

export type BackButtonProps = BackOptions & {
  /** Whether the button lies on top of a photo or video, which needs other colors. */
  showOverlay?: boolean;
  /**
   * Applies to the touchable area, while `innerStyle` applies to the disc inside it.
   */
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  /** `tintColor` sets the color of the arrow. */
  iconStyle?: StyleProp<PictureStyle>;
};

export const BackButton = ({
  iconStyle,
  innerStyle,
  showOverlay = false,
  style,
  ...options
}: BackButtonProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render, and the result can change with the navigation state.
  if (!canGoBack(options)) return null;
  return (
    <Touchable
      aria-label="Back"
      hitSlop={15}
      onPress={generateOnPress(options)}
      style={[stylesheets.main.touchArea, style]}
    >
      <View style={themed(["disc", showOverlay && "discOverlay"], innerStyle)}>
        <Picture
          color={getThemeColor({
            key: showOverlay ? "components.backButton.overlayIcon" : "components.backButton.icon",
            theme,
          })}
          height={18}
          source={assets.arrow}
          style={[stylesheets.main.arrow, iconStyle]}
          width={18}
        />
      </View>
    </Touchable>
  );
};
