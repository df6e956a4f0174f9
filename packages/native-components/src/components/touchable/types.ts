import type { TouchableOpacityProps } from "react-native";

export type TouchableProps = Omit<TouchableOpacityProps, "onPress"> & {
  /** For what is pressed several times on purpose. Elsewhere the second tap of a double one does nothing. */
  allowsRapidPresses?: boolean;
  /** What a press has sent is on its way: until the answer it takes no other, and is half as bright. */
  isSending?: boolean;
  onPress?: (() => void) | null;
};

export type HitSlopAreaProps = Pick<TouchableProps, "hitSlop" | "style">;
