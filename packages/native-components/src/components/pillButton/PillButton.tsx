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
  /** Where the icon stands. A centred one replaces the label, which is then only read aloud. */
  iconType?: (typeof ICON_TYPES)[keyof typeof ICON_TYPES] | null;
  /** Lets the button grow into the free space of its parent. */
  isFullWidth?: boolean | null;
  size?: (typeof SIZES)[keyof typeof SIZES] | null;
};

type OwnProps = {
  colorStyle: StyleProp<ViewStyle>;
  contentColor: string | undefined;
  hasBorder?: boolean;
  /** Presses are ignored, and the button looks as ever. */
  isLoading?: boolean | null;
};

/** What the filled and the outlined button share: everything but their colours. */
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
