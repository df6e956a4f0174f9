import type { ReactNode } from "react";
import { useThemeStyles } from "../../hooks/useTheme";
import { type PressProps, ShrinkingTouchable } from "../shrinkingTouchable";
import { Text } from "../text";
import { stylesheets } from "./Chip.styles";

export const COLORS = { blue: "BLUE", gray: "GRAY", green: "GREEN", pink: "PINK" } as const;

type ChipProps = PressProps & {
  /** The label. */
  children?: ReactNode;
  /** Gray by default. */
  color?: (typeof COLORS)[keyof typeof COLORS] | null;
};

export const Chip = ({ children, color: givenColor, isDisabled, ...props }: ChipProps) => {
  const themed = useThemeStyles(stylesheets);
  const color = givenColor ?? COLORS.gray;
  return (
    <ShrinkingTouchable
      {...props}
      disabled={isDisabled ?? false}
      frameStyle={themed(["frame", isDisabled ? "disabled" : color])}
      // Makes the press area 44 points high, together with the chip's margin. It doesn't reach the
      // neighboring chips.
      hitSlop={2}
    >
      <Text
        numberOfLines={1}
        size="footnote"
        style={themed(["text", isDisabled ? "textDisabled" : color === COLORS.gray && "textGRAY"])}
      >
        {children}
      </Text>
    </ShrinkingTouchable>
  );
};
