import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { StepTitleAnnouncer } from "../../context/screenTitle";

type ModalStepProps = {
  children: ReactNode;
  /** False hides the step, but keeps its state. */
  isShown?: boolean;
};

const styles = StyleSheet.create({ hidden: { display: "none" }, step: { flex: 1 } });

/** One of several steps that replace each other in a modal. Each step needs its own `key`. */
export const ModalStep = ({ children, isShown = true }: ModalStepProps) => (
  <View style={isShown ? styles.step : styles.hidden}>
    <StepTitleAnnouncer isShown={isShown}>{children}</StepTitleAnnouncer>
  </View>
);
