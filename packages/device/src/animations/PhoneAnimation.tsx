import LottieView from "lottie-react-native";
import { useImperativeHandle, useRef } from "react";
import type { AnimationProps } from "./types";

export const PhoneAnimation = ({ progress, ref, source, style }: AnimationProps) => {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    reset: () => player.current?.reset(),
  }));
  return (
    <LottieView
      enableMergePathsAndroidForKitKatAndAbove
      loop={false}
      progress={progress}
      ref={player}
      source={source}
      style={style}
    />
  );
};
