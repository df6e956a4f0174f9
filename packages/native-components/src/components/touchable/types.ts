import type { TouchableOpacityProps } from "react-native";

export type TouchableProps = Omit<TouchableOpacityProps, "onPress"> & { onPress?: (() => void) | null };

export type TouchAreaProps = Pick<TouchableProps, "hitSlop" | "style">;
