import { StyleSheet, View } from "react-native";
import { FullScreenModal } from "../modalBase";
import { styles } from "./BottomSheet.styles";
import { SLIDE_DURATION_MS, type SlidingModalProps } from "./BottomSheet.utils";

const fade = { animationDuration: `${SLIDE_DURATION_MS}ms` };

const fades = StyleSheet.create({
  // It moves with the sheet, and is high enough to cover the screen all the way.
  backdrop: { top: "-100%" },
  in: { ...fade, animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } } } as object,
  out: { ...fade, animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0 } }, opacity: 0 } as object,
});

/** The browser runs this away from the script, and takes presses on the screen again as soon as the sheet goes. */
export const SlidingModal = ({ backdrop, children, isVisible, style, ...props }: SlidingModalProps) => (
  <FullScreenModal {...props} animationType="slide" visible={isVisible}>
    <View style={styles.container}>
      <View style={style}>{children}</View>
      <View style={[styles.backdrop, fades.backdrop, isVisible ? fades.in : fades.out]}>{backdrop}</View>
    </View>
  </FullScreenModal>
);
