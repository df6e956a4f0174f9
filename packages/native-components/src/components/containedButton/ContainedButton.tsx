import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { PillButton, type PillButtonProps } from "../pillButton";
import { stylesheets } from "./ContainedButton.styles";
import { COLORS, type Color, getContentColor } from "./ContainedButton.utils";

type ContainedButtonProps = PillButtonProps & {
  /** Pink when there is none. */
  color?: Color | null;
  /** Presses are ignored, and the button looks as ever. */
  isLoading?: boolean | null;
  theme?: Theme;
};

const ContainedButtonView = ({ color, theme, ...props }: ContainedButtonProps) => (
  <PillButton
    {...props}
    colorStyle={getThemeStyles({
      styleKeys: [COLORS.pink, props.isDisabled ? "disabled" : color],
      stylesheets,
      theme,
    })}
    contentColor={getContentColor({ color, isDisabled: props.isDisabled, theme })}
  />
);

export const ContainedButton = withTheme(ContainedButtonView);
