import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { hasNativeDriver } from "./hasNativeDriver";

/** Lets something fade out. Once it can't be seen any more it needn't be drawn. */
export const useFade = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isDrawn, setIsDrawn] = useState(isShown);
  if (isShown && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (isShown) {
      opacity.setValue(1);
      return;
    }
    const fading = Animated.timing(opacity, { duration: 500, toValue: 0, useNativeDriver: hasNativeDriver });
    fading.start(({ finished }) => finished && setIsDrawn(false));
    return () => fading.stop();
  }, [isShown, opacity]);
  return { isDrawn, opacity };
};
