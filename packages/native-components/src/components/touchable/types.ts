import type { TouchableOpacityProps } from "react-native";

export type TouchableProps = Omit<TouchableOpacityProps, "onPress"> & {
  /** For what is pressed several times on purpose. Elsewhere the second tap of a double one does nothing. */
  countsEachPress?: boolean;
  onPress?: (() => void) | null;
};

export type TouchAreaProps = Pick<TouchableProps, "hitSlop" | "style">;
