import type { AnimationObject } from "lottie-react-native";
import type { ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type AnimationHandle = {
  /** Plays once, from the first frame. */
  play: () => void;
  /** Back to the first frame. */
  reset: () => void;
};

export type AnimationProps = {
  ref?: Ref<AnimationHandle>;
  /** The content of a Lottie file. */
  source: AnimationObject;
  /** Holds the animation at a place between 0 (its start) and 1 (its end). */
  progress?: number;
  /** What a browser shows instead: it has no player for such files. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};
