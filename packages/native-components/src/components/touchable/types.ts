import type { TouchableOpacityProps } from "react-native";

export type TouchableProps = Omit<TouchableOpacityProps, "onPress"> & {
  /**
   * For controls that users press several times in a row on purpose. Other controls ignore the second tap of
   * a double tap.
   */
  allowsRapidPresses?: boolean;
  /**
   * Whether the request that a press has sent is still in flight. The control is disabled and half
   * transparent until then.
   */
  isSending?: boolean;
  onPress?: (() => void) | null;
};

export type HitSlopAreaProps = Pick<TouchableProps, "hitSlop" | "style">;
