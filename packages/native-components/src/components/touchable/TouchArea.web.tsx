import { View } from "react-native";
import type { TouchAreaProps } from "./types";

/** A browser knows no `hitSlop`, but a press on an unseen child counts as one on its control. */
export const TouchArea = ({ hitSlop }: TouchAreaProps) => {
  if (hitSlop == null) return null;
  const { bottom, left, right, top } =
    typeof hitSlop === "number" ? { bottom: hitSlop, left: hitSlop, right: hitSlop, top: hitSlop } : hitSlop;
  return (
    <View
      style={{
        bottom: -(bottom ?? 0),
        left: -(left ?? 0),
        position: "absolute",
        right: -(right ?? 0),
        top: -(top ?? 0),
      }}
    />
  );
};
