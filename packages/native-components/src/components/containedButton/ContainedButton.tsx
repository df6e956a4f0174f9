import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { PillButton, type PillButtonProps } from "../pillButton";
import { stylesheets } from "./ContainedButton.styles";
import { COLORS, type Color, getContentColor } from "./ContainedButton.utils";

type ContainedButtonProps = PillButtonProps & {
  /** Pink when there is none. */
  color?: Color | null;
  /** Presses are ignored, and the button looks as ever. */
  isLoading?: boolean | null;
};

export const ContainedButton = ({ color, ...props }: ContainedButtonProps) => {
  const theme = useTheme();
  return (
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
};
