import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { Icon, type IconName } from "../icon";
import { type PressProps, ShrinkingTouchable } from "../shrinkingTouchable";
import { stylesheets } from "./IconButton.styles";
import { getIconColor, TYPES, type Type } from "./IconButton.utils";

type IconButtonProps = PressProps & {
  /** What a press does, for those who can't see the icon. */
  "aria-label": string;
  icon: IconName;
  type?: Type | null;
};

export const IconButton = ({ icon, isDisabled, type: givenType, ...props }: IconButtonProps) => {
  const theme = useTheme();
  const type = givenType ?? TYPES.standard;
  return (
    <ShrinkingTouchable
      {...props}
      disabled={isDisabled ?? false}
      frameStyle={getThemeStyles({ styleKeys: ["frame", type], stylesheets, theme })}
      hitSlop={4}
      pressedFrameStyle={getThemeStyles({ styleKeys: `pressed${type}`, stylesheets, theme })}
    >
      <Icon color={getIconColor({ isDisabled, theme, type })} name={icon} />
    </ShrinkingTouchable>
  );
};
