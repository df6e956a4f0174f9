/*
 * Draws a round, shrinking touchable with one icon in it. The type selects the frame's styles at
 * rest and while pressed, and together with the disabled state it selects the icon's color.
 */
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { Icon, type IconName } from "../icon";
import { type PressProps, ShrinkingTouchable } from "../shrinkingTouchable";
import { stylesheets } from "./IconButton.styles";
import { getIconColor, TYPES, type Type } from "./IconButton.utils";

type IconButtonProps = PressProps & {
  /** The button's action, as screen readers announce it. */
  "aria-label": string;
  icon: IconName;
  /**
   * Null and undefined both mean the standard type.
   */
  type?: Type | null;
};

/**
 * Takes out the props that need translation and passes on the others, including the label and the
 * press handlers. The translated ones come after the spread, so they win over a prop of the same
 * name.
 */
export const IconButton = ({ icon, isDisabled, type: givenType, ...props }: IconButtonProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const type = givenType ?? TYPES.standard;
  return (
    <ShrinkingTouchable
      {...props}
      disabled={isDisabled ?? false}
      frameStyle={themed(["frame", type])}
      hitSlop={4}
      pressedFrameStyle={themed(`pressed${type}`)}
    >
      <Icon color={getIconColor({ isDisabled, theme, type })} name={icon} />
    </ShrinkingTouchable>
  );
};
