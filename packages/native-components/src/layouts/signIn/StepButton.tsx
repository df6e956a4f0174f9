/*
 * Gives the shared `Button` the look of a step's submit button. The caller decides only the label,
 * the press and whether it is disabled.
 */
import { StyleSheet } from "react-native";
import { Button } from "../../components/button";

type StepButtonProps = { disabled: boolean; label: string; onPress: () => void };

/** The button that submits the current step. */
export const StepButton = ({ label, ...props }: StepButtonProps) => (
  <Button {...props} color="pink" containerStyle={styles.button} isFullWidth size="large">
    {label}
  </Button>
);

const styles = StyleSheet.create({ button: { marginTop: 32 } });
