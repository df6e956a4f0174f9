import { useEffect, useState } from "react";
import { Animated, Easing, View } from "react-native";
import { SCREEN_HEIGHT } from "../../utilities/platform";
import { FullScreenModal } from "../modalBase";
import { styles } from "./BottomSheet.styles";
import { SLIDE_DURATION_MS, type SlidingModalProps } from "./BottomSheet.utils";

/**
 * A modal whose content slides in while the backdrop fades in. React Native's own slide animation would also
 * move the backdrop. So this component animates the content itself, and only closes the modal afterwards.
 */
export const SlidingModal = ({ backdrop, children, isVisible, style, ...props }: SlidingModalProps) => {
  const [isOpen, setIsOpen] = useState(isVisible);
  const [progress] = useState(() => new Animated.Value(0));
  if (isVisible && !isOpen) setIsOpen(true);
  useEffect(() => {
    const slide = Animated.timing(progress, {
      duration: SLIDE_DURATION_MS,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      toValue: isVisible ? 1 : 0,
      useNativeDriver: true,
    });
    slide.start(({ finished }) => {
      if (finished) setIsOpen(isVisible);
    });
    return () => slide.stop();
  }, [isVisible, progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [SCREEN_HEIGHT, 0] });
  return (
    <FullScreenModal {...props} visible={isOpen}>
      <View pointerEvents={isVisible ? "auto" : "none"} style={styles.container}>
        <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>
        <Animated.View style={[styles.backdrop, { opacity: progress }]}>{backdrop}</Animated.View>
      </View>
    </FullScreenModal>
  );
};
