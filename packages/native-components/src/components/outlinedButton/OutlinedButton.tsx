import { getThemeStyles, type Theme } from "../../utilities/theme";
import { PillButton, type PillButtonProps } from "../pillButton";
import { stylesheets } from "./OutlinedButton.styles";
import { type Color, getContentColor } from "./OutlinedButton.utils";

type OutlinedButtonProps = PillButtonProps & {
  /** Pink when there is none. */
  color?: Color | null;
  theme?: Theme;
};

export const OutlinedButtonView = ({ color, theme, ...props }: OutlinedButtonProps) => (
  <PillButton
    {...props}
    colorStyle={getThemeStyles({
      styleKeys: ["frame", props.isDisabled ? "disabled" : color],
      stylesheets,
      theme,
    })}
    contentColor={getContentColor({ color, isDisabled: props.isDisabled, theme })}
    hasBorder
  />
);
