import type { AnimationObject } from "lottie-react-native";
import type { ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type AnimationHandle = {
  /** Plays the animation once, from the first frame. */
  play: () => void;
  /** Shows the first frame again. */
  reset: () => void;
};

export type AnimationProps = {
  ref?: Ref<AnimationHandle>;
  /** The content of a Lottie file. */
  source: AnimationObject;
  /** Position of the frame to show, from 0 (the start of the animation) to 1 (its end). */
  progress?: number;
  /** Shown instead of the animation in browsers, which have no player for Lottie files. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};
