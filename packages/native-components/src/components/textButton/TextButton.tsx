import type { ReactNode } from "react";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { NAMED_COLORS } from "../../utilities/namedColors";
import { getThemeColor } from "../../utilities/theme";
import type { IconName } from "../icon";
import { ButtonContent } from "../pillButton";
import { type PressProps, ShrinkingTouchable } from "../shrinkingTouchable";
import type { TextSize } from "../text";
import { stylesheets } from "./TextButton.styles";

export const COLORS = { blue: "BLUE", green: "GREEN", pink: "PINK", red: "RED", yellow: "YELLOW" } as const;

export const ICON_TYPES = { leading: "LEADING", none: "NONE", trailing: "TRAILING" } as const;

type TextButtonProps = PressProps & {
  /** The label. */
  children?: ReactNode;
  /** Defaults to pink. */
  color?: (typeof COLORS)[keyof typeof COLORS] | null;
  icon?: IconName | null;
  /** The position of the icon. If it isn't given, no icon is shown. */
  iconType?: (typeof ICON_TYPES)[keyof typeof ICON_TYPES] | null;
  /** The text size of the label. It doesn't change the height of the button. */
  size?: TextSize | null;
};

export const TextButton = ({
  children,
  color,
  icon,
  iconType,
  isDisabled,
  size,
  ...props
}: TextButtonProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <ShrinkingTouchable
      {...props}
      disabled={isDisabled ?? false}
      frameStyle={themed("frame")}
      hitSlop={{ bottom: 4, top: 4 }}
      pressedFrameStyle={themed("framePressed")}
    >
      <ButtonContent
        color={
          isDisabled
            ? getThemeColor({ key: "components.textButton.disabledTextColor", theme })
            : NAMED_COLORS[color ?? COLORS.pink]
        }
        icon={iconType && iconType !== ICON_TYPES.none ? icon : null}
        isIconLast={iconType === ICON_TYPES.trailing}
        size={size ?? "body1"}
      >
        {children}
      </ButtonContent>
    </ShrinkingTouchable>
  );
};
