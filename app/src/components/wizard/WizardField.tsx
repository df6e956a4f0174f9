import { colors } from "@quorvale/colors";
import { TextInput, type TextInputProps } from "@quorvale/native-components/src/components/textInput";
import { styles } from "./Wizard.styles";

/** A text field without a label. Its placeholder says what to enter. */
export const WizardField = ({ placeholder, style, ...props }: TextInputProps) => (
  <TextInput
    aria-label={placeholder}
    autoCorrect={false}
    placeholder={placeholder}
    placeholderTextColor="rgba(255, 255, 255, 0.6)"
    returnKeyType="next"
    selectionColor={colors.white[900]}
    style={[styles.field, style]}
    {...props}
  />
);
