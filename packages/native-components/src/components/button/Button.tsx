/*
 * Renders a button with a label and an optional image on either side. Color and size fall back to
 * defaults first, and then determine the frame, the content color and the dimensions that the
 * label and both images share. The structure depends on `onPressImage`: without it, the whole
 * frame is one button, and with it, the label and the images become separate buttons inside a
 * frame that screen readers skip.
 */
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import type { PictureSource, PictureStyle } from "../picture";
import { Text } from "../text";
import { Touchable, type TouchableProps } from "../touchable";
import { stylesheets } from "./Button.styles";
import { type Color, DIMENSIONS, getContentColor, type Size } from "./Button.utils";
import { ButtonImage } from "./ButtonImage";

/**
 * Enlarges the press area of the appended image. It grows by only 5 toward the label, which may
 * have another action, but by 12 toward the button's edge.
 */
const APPENDED_HIT_SLOP = { bottom: 10, left: 5, right: 12, top: 10 };

/**
 * Props that hide the outer button from screen readers if its images have their own action. Screen readers
 * can't find a button inside another one. So the label becomes a separate button.
 */
const INACCESSIBLE_PROPS = { accessibilityRole: "none", accessible: false, focusable: false } as const;

/**
 * The picked props belong to the element that acts as the button, which is the frame or, if the
 * images have their own action, the label.
 */
type ButtonProps = Pick<TouchableProps, "accessibilityRole" | "aria-label" | "aria-selected" | "onPress"> & {
  /** The label. */
  children?: ReactNode;
  /** Transparent by default. */
  color?: Color | null;
  /** Small by default. */
  size?: Size | null;
  /**
   * Also disables the images' own action.
   */
  disabled?: boolean | null;
  isFullWidth?: boolean | null;
  prependImage?: PictureSource | null;
  appendImage?: PictureSource | null;
  /** Called when the user presses an image. Screen readers use `imageLabel` to describe this action. */
  onPressImage?: () => void;
  /**
   * Shared by both images, as is `onPressImage`, so two images with an action would be announced
   * alike.
   */
  imageLabel?: string;
  /** Whether the images take the color of the label instead of their own. */
  imageShouldTint?: boolean | null;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied last to the label, so it can override the computed color and font size.
   */
  textStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<PictureStyle>;
  /**
   * Style of the pressable area around each image, while `imageStyle` goes to the picture itself.
   */
  imageContainerStyle?: StyleProp<ViewStyle>;
};

export const Button = ({
  appendImage,
  children,
  color: givenColor,
  containerStyle,
  disabled,
  imageContainerStyle,
  imageLabel,
  imageShouldTint,
  imageStyle,
  isFullWidth,
  onPressImage,
  prependImage,
  size: givenSize,
  textStyle,
  ...props
}: ButtonProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  // `??` also replaces null, which the props allow, where a default in the parameter list would
  // only replace undefined.
  const color = givenColor ?? "transparent";
  const size = givenSize ?? "small";
  const { fontSize, gap, imageSize, verticalHitSlop } = DIMENSIONS[size];
  const isDisabled = disabled ?? false;
  const contentColor = getContentColor({ color, isDisabled, theme });
  const imageProps = {
    color: contentColor,
    containerStyle: imageContainerStyle,
    isDisabled,
    label: imageLabel,
    onPress: onPressImage,
    shouldTint: imageShouldTint ?? true,
    size: imageSize,
  };
  // The label may shrink and stays on one line, so a long text is cut off instead of pushing the
  // images out of the button.
  const label = (
    <Text numberOfLines={1} style={[stylesheets.main.label, { color: contentColor, fontSize }, textStyle]}>
      {children}
    </Text>
  );
  // `disabledFill` is listed after the color, because both set the background and the later style
  // is meant to win. A disabled pink button thus gets the disabled fill, while a transparent one
  // has no fill to replace and keeps just its border.
  const frameStyle = themed(
    [
      "container",
      isFullWidth && "fullWidth",
      size,
      color,
      isDisabled && color !== "transparent" && "disabledFill",
    ],
    containerStyle,
  );
  // If the images have an action, the frame still receives `onPress`, so a press on the padding
  // around the label works. The other props, such as `aria-label`, then go only to the inner
  // button, which keeps screen readers from finding the same action twice.
  return (
    <Touchable
      {...(onPressImage ? { ...INACCESSIBLE_PROPS, onPress: props.onPress } : props)}
      disabled={isDisabled}
      hitSlop={{ bottom: verticalHitSlop, top: verticalHitSlop }}
      style={frameStyle}
    >
      <View style={stylesheets.main.inner}>
        {prependImage && (
          <ButtonImage {...imageProps} source={prependImage} style={[{ marginRight: gap }, imageStyle]} />
        )}
        {onPressImage ? (
          <Touchable {...props} disabled={isDisabled} style={stylesheets.main.label}>
            {label}
          </Touchable>
        ) : (
          label
        )}
        {appendImage && (
          <ButtonImage
            {...imageProps}
            hitSlop={APPENDED_HIT_SLOP}
            source={appendImage}
            style={[{ marginLeft: gap }, imageStyle]}
          />
        )}
      </View>
    </Touchable>
  );
};
