import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { hasNativeDriver } from "./hasNativeDriver";

/** Fades a view out when `isShown` becomes false. `isRendered` stays true until the view is invisible. */
export const useFadeOut = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isRendered, setIsRendered] = useState(isShown);
  if (isShown && !isRendered) setIsRendered(true);
  useEffect(() => {
    if (isShown) {
      opacity.setValue(1);
      return;
    }
    const animation = Animated.timing(opacity, {
      duration: 500,
      toValue: 0,
      useNativeDriver: hasNativeDriver,
    });
    animation.start(({ finished }) => finished && setIsRendered(false));
    return () => animation.stop();
  }, [isShown, opacity]);
  return { isRendered, opacity };
};
