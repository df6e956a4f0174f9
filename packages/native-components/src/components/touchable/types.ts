import type { TouchableOpacityProps } from "react-native";

export type TouchAreaProps = Pick<TouchableOpacityProps, "hitSlop" | "style">;
