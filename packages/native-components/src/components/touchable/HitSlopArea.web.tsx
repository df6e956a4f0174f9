import { StyleSheet } from "react-native";
import type { HitSlopAreaProps } from "./types";

/** A browser knows no `hitSlop`, but a press on an unseen child counts as one on its control. */
export const HitSlopArea = ({ hitSlop, style }: HitSlopAreaProps) => {
  if (hitSlop == null) return null;
  const { bottom, left, right, top } =
    typeof hitSlop === "number" ? { bottom: hitSlop, left: hitSlop, right: hitSlop, top: hitSlop } : hitSlop;
  // A browser places the child within the border.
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
