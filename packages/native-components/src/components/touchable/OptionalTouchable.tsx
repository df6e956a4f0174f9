import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable } from "./Touchable";
import type { TouchableProps } from "./types";

type OptionalTouchableProps = Omit<TouchableProps, "style"> & { style?: StyleProp<ViewStyle> };

/** A `Touchable` if there is an `onPress`, otherwise a plain view. */
export const OptionalTouchable = ({ children, onPress, style, ...props }: OptionalTouchableProps) =>
  onPress ? (
    <Touchable {...props} onPress={onPress} style={style}>
      {children}
    </Touchable>
  ) : (
    <View style={style}>{children}</View>
  );
