import type { ReactNode } from "react";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { type PressProps, ShrinkingTouchable } from "../shrinkingTouchable";
import { Text } from "../text";
import { stylesheets } from "./Chip.styles";

export const COLORS = { blue: "BLUE", gray: "GRAY", green: "GREEN", pink: "PINK" } as const;

type ChipProps = PressProps & {
  /** The label. */
  children?: ReactNode;
  /** Grey when there is none. */
  color?: (typeof COLORS)[keyof typeof COLORS] | null;
};

export const Chip = ({ children, color: givenColor, isDisabled, ...props }: ChipProps) => {
  const theme = useTheme();
  const color = givenColor ?? COLORS.gray;
  return (
    <ShrinkingTouchable
      {...props}
      disabled={isDisabled ?? false}
      frameStyle={getThemeStyles({
        styleKeys: ["frame", isDisabled ? "disabled" : color],
        stylesheets,
        theme,
      })}
      // With the margin around the chip this makes 44 points, and no neighbour is covered.
      hitSlop={2}
    >
      <Text
        numberOfLines={1}
        size="footnote"
        style={getThemeStyles({
          styleKeys: ["text", isDisabled ? "textDisabled" : color === COLORS.gray && "textGRAY"],
          stylesheets,
          theme,
        })}
      >
        {children}
      </Text>
    </ShrinkingTouchable>
  );
};
