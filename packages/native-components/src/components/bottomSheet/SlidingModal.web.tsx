import { StyleSheet, View } from "react-native";
import { FullScreenModal } from "../modalBase";
import { styles } from "./BottomSheet.styles";
import { SLIDE_DURATION_MS, type SlidingModalProps } from "./BottomSheet.utils";

const fade = { animationDuration: `${SLIDE_DURATION_MS}ms` };

const fades = StyleSheet.create({
  // The backdrop is twice as high as the screen, because browsers slide it in together with the sheet. So it
  // covers the screen during the whole animation.
  backdrop: { top: "-100%" },
  in: { ...fade, animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } } } as object,
  out: { ...fade, animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0 } }, opacity: 0 } as object,
});

/**
 * A modal whose content slides in while the backdrop fades in. Browsers run these CSS animations even while
 * JavaScript is busy.
 */
export const SlidingModal = ({ backdrop, children, isVisible, style, ...props }: SlidingModalProps) => (
  <FullScreenModal {...props} animationType="slide" visible={isVisible}>
    <View style={styles.container}>
      <View style={style}>{children}</View>
      <View style={[styles.backdrop, fades.backdrop, isVisible ? fades.in : fades.out]}>{backdrop}</View>
    </View>
  </FullScreenModal>
);
