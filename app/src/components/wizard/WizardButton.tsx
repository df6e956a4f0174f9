/*
 * Draws a labelled button in the wizard's look. All props except the label go on to Touchable,
 * which handles presses and the disabled state.
 */
import { Text } from "@quorvale/native-components/src/components/text";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import { styles } from "./Wizard.styles";

type WizardButtonProps = { disabled?: boolean; label: string; onPress: () => void };

export const WizardButton = ({ label, ...props }: WizardButtonProps) => (
  <Touchable {...props} style={styles.button}>
    <Text style={styles.buttonText}>{label}</Text>
  </Touchable>
);
