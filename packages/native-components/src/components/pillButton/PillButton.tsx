import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { IconName } from "../icon";
import { type PressProps, ShrinkingTouchable } from "../shrinkingTouchable";
import { ButtonContent } from "./ButtonContent";
import { frames, styles } from "./PillButton.styles";

export const ICON_TYPES = {
  centered: "CENTERED",
  leading: "LEADING",
  none: "NONE",
  trailing: "TRAILING",
} as const;

export const SIZES = { condensed: "CONDENSED", medium: "MEDIUM" } as const;

export type PillButtonProps = PressProps & {
  /** The label. */
  children?: ReactNode;
  icon?: IconName | null;
  /**
   * The position of the icon. A centered icon replaces the label, but screen readers still announce the
   * label.
   */
  iconType?: (typeof ICON_TYPES)[keyof typeof ICON_TYPES] | null;
  /** Makes the button fill the free space of its parent. */
  isFullWidth?: boolean | null;
  size?: (typeof SIZES)[keyof typeof SIZES] | null;
};

type OwnProps = {
  colorStyle: StyleProp<ViewStyle>;
  contentColor: string | undefined;
  hasBorder?: boolean;
  /** While true, the button looks the same but ignores presses. */
  isLoading?: boolean | null;
};

/** The base of `ContainedButton` and `OutlinedButton`, which only differ in their colors. */
export const PillButton = ({
  children,
  colorStyle,
  contentColor,
  hasBorder = false,
  icon,
  iconType,
  isDisabled,
  isFullWidth,
  isLoading,
  size,
  ...props
}: PillButtonProps & OwnProps) => {
  const isCondensed = size === SIZES.condensed;
  const shownIcon = iconType === ICON_TYPES.none || !iconType ? null : icon;
  const isIconOnly = Boolean(shownIcon) && iconType === ICON_TYPES.centered;
  const sizeFrames = hasBorder ? frames.bordered : frames.plain;
  const frame = isCondensed
    ? sizeFrames[isIconOnly ? "condensedIcon" : "condensed"]
    : sizeFrames[isIconOnly ? "mediumIcon" : "medium"];
  return (
    <ShrinkingTouchable
      aria-busy={isLoading ?? false}
      aria-label={isIconOnly && typeof children === "string" ? children : undefined}
      {...props}
      disabled={Boolean(isDisabled || isLoading)}
      frameStyle={[frame, colorStyle]}
      hitSlop={isCondensed ? 2 : undefined}
      style={isFullWidth && styles.fullWidth}
    >
      <ButtonContent
        color={contentColor}
        icon={shownIcon}
        iconSize={isCondensed ? 20 : 24}
        isIconLast={iconType === ICON_TYPES.trailing}
        size={isCondensed ? "body1" : "subtitle2"}
      >
        {isIconOnly ? null : children}
      </ButtonContent>
    </ShrinkingTouchable>
  );
};
