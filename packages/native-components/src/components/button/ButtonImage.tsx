/*
 * Renders one image of the button, which reacts to presses of its own only if it gets an action.
 * The button uses it for both sides, with the same color, size and label.
 */
import type { Insets, StyleProp, ViewStyle } from "react-native";
import { Picture, type PictureSource, type PictureStyle } from "../picture";
import { OptionalTouchable } from "../touchable";

type ButtonImageProps = {
  color: string | undefined;
  containerStyle?: StyleProp<ViewStyle>;
  hitSlop?: Insets;
  isDisabled: boolean;
  label?: string;
  /** Without this, a press on the image counts as a press on the button. */
  onPress?: () => void;
  shouldTint: boolean;
  size: number;
  /**
   * Drawn in a square with sides of `size`.
   */
  source: PictureSource;
  /**
   * Carries the gap to the label as a margin. It applies to the picture inside the touchable, so
   * the gap belongs to the image's press area.
   */
  style: StyleProp<PictureStyle>;
};

export const ButtonImage = ({
  color,
  containerStyle,
  hitSlop,
  isDisabled,
  label,
  onPress,
  shouldTint,
  size,
  source,
  style,
}: ButtonImageProps) => (
  <OptionalTouchable
    aria-label={label}
    disabled={isDisabled}
    hitSlop={hitSlop}
    onPress={onPress}
    style={containerStyle}
  >
    <Picture color={color} height={size} shouldTint={shouldTint} source={source} style={style} width={size} />
  </OptionalTouchable>
);
