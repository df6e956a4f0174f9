import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { StepTitleAnnouncer } from "../../context/screenTitle";

type ModalStepProps = {
  children: ReactNode;
  /** Without it the step is hidden, and stays as the person left it. */
  isShown?: boolean;
};

const styles = StyleSheet.create({ hidden: { display: "none" }, step: { flex: 1 } });

/** One of the steps that take each other's place in a window, each with a `key` of its own. */
export const ModalStep = ({ children, isShown = true }: ModalStepProps) => (
  <View style={isShown ? styles.step : styles.hidden}>
    <StepTitleAnnouncer isShown={isShown}>{children}</StepTitleAnnouncer>
  </View>
);
