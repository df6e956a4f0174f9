import { View } from "react-native";
import type { AnimationProps } from "./types";

export const StillAnimation = ({ children, style }: AnimationProps) => <View style={style}>{children}</View>;
