import { StyleSheet } from "react-native";
import type { HitSlopAreaProps } from "./types";

/**
 * Replaces `hitSlop`, which browsers don't support. An invisible child extends beyond the control. Pressing
 * it counts as a press on the control.
 */
export const HitSlopArea = ({ hitSlop, style }: HitSlopAreaProps) => {
  if (hitSlop == null) return null;
  const { bottom, left, right, top } =
    typeof hitSlop === "number" ? { bottom: hitSlop, left: hitSlop, right: hitSlop, top: hitSlop } : hitSlop;
  // Browsers position the child relative to the inner edge of the border.
  const borderWidth = Number(StyleSheet.flatten(style)?.borderWidth ?? 0);
  return (
    <div
      style={{
        bottom: -(bottom ?? 0) - borderWidth,
        left: -(left ?? 0) - borderWidth,
        position: "absolute",
        right: -(right ?? 0) - borderWidth,
        top: -(top ?? 0) - borderWidth,
      }}
    />
  );
};
