import { StyleSheet, View } from "react-native";
import { FullScreenModal } from "../modalBase";
import { styles } from "./BottomSheet.styles";
import { SLIDE_DURATION_MS, type SlidingModalProps } from "./BottomSheet.utils";

const fade = { animationDuration: `${SLIDE_DURATION_MS}ms` };

const fades = StyleSheet.create({
  // In a browser, the backdrop slides in together with the sheet. So it is twice as high as the screen, to cover the screen
  // during the whole animation.
  backdrop: { top: "-100%" },
  in: { ...fade, animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } } } as object,
  out: { ...fade, animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0 } }, opacity: 0 } as object,
});

/**
 * A modal whose content slides in while the backdrop fades in. Browsers run these CSS animations independently of JavaScript, and
 * the screen can be pressed again as soon as the sheet starts to close.
 */
export const SlidingModal = ({ backdrop, children, isVisible, style, ...props }: SlidingModalProps) => (
  <FullScreenModal {...props} animationType="slide" visible={isVisible}>
    <View style={styles.container}>
      <View style={style}>{children}</View>
      <View style={[styles.backdrop, fades.backdrop, isVisible ? fades.in : fades.out]}>{backdrop}</View>
    </View>
  </FullScreenModal>
);
