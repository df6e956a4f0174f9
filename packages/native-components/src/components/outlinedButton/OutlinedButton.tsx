import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { NAMED_COLORS } from "../../utilities/namedColors";
import { getThemeColor } from "../../utilities/theme";
import { PillButton, type PillButtonProps } from "../pillButton";
import { stylesheets } from "./OutlinedButton.styles";

export const COLORS = { blue: "BLUE", green: "GREEN", pink: "PINK", yellow: "YELLOW" } as const;

type OutlinedButtonProps = PillButtonProps & {
  /** The color of the border, label and icon. The default is pink. */
  color?: (typeof COLORS)[keyof typeof COLORS] | null;
};

export const OutlinedButton = ({ color, ...props }: OutlinedButtonProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const borderColor = NAMED_COLORS[color ?? COLORS.pink];
  return (
    <PillButton
      {...props}
      colorStyle={[{ borderColor }, themed(["frame", props.isDisabled && "frameDisabled"])]}
      contentColor={
        props.isDisabled
          ? getThemeColor({ key: "components.outlinedButton.disabledTextColor", theme })
          : borderColor
      }
      hasBorder
    />
  );
};
