import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { StepTitleProvider } from "../../context/screenTitle";
import { DOUBLE_TAP_TIME } from "../../hooks/useFirstTap";
import { useHasLasted } from "../../hooks/useHasLasted";
import { Overlay } from "../overlay";

type WindowStepProps = {
  children: ReactNode;
  /** Without it the step is hidden, and stays as the person left it. */
  isShown?: boolean;
};

const styles = StyleSheet.create({ hidden: { display: "none" }, step: { flex: 1 } });

/**
 * One of the steps that take each other's place in a window, each with a `key` of its own. It is covered at first: the second
 * tap of a double one would press what has come under the finger.
 */
export const WindowStep = ({ children, isShown = true }: WindowStepProps) => {
  const isSettled = useHasLasted(isShown, DOUBLE_TAP_TIME);
  return (
    <View style={isShown ? styles.step : styles.hidden}>
      <StepTitleProvider isShown={isShown}>{children}</StepTitleProvider>
      {!isSettled && <Overlay />}
    </View>
  );
};
