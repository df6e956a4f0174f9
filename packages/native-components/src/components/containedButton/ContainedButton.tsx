/*
 * Gives a `PillButton` a filled background and a content color chosen for it.
 */
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { PillButton, type PillButtonProps } from "../pillButton";
import { stylesheets } from "./ContainedButton.styles";
import { COLORS, type Color, getContentColor } from "./ContainedButton.utils";

type ContainedButtonProps = PillButtonProps & {
  /** Defaults to pink. */
  color?: Color | null;
  /** Whether to ignore presses, without changing how the button looks. */
  isLoading?: boolean | null;
};

export const ContainedButton = ({ color, ...props }: ContainedButtonProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  // Pink comes first and remains if `color` is null. A later style covers it, and `disabled` takes
  // the place of the color, so a disabled blue button isn't blue.
  return (
    <PillButton
      {...props}
      colorStyle={themed([COLORS.pink, props.isDisabled ? "disabled" : color])}
      contentColor={getContentColor({ color, isDisabled: props.isDisabled, theme })}
    />
  );
};
