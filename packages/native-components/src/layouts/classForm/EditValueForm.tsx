import type { ReactNode } from "react";
import { View } from "react-native";
import { ContainedButton } from "../../components/containedButton";
import { Field } from "../../components/field";
import { OutlinedButton } from "../../components/outlinedButton";
import { Text } from "../../components/text";
import { generateSetIntegerAsString } from "../../routes";
import { styles } from "./EditValueForm.styles";

type EditValueFormProps = {
  children: ReactNode;
  /** Name of the edited value, such as "Duration". */
  label: string;
  onChange: (value: number | string) => void;
  onClose?: () => void;
  /** The error message that appears while `value` is null. */
  errorText?: string;
  /** The new value, or null if one of the fields is invalid. */
  value: number | string | null;
};

/** The content of a modal that edits one value. The value only changes when the user presses "Done". */
export const EditValueForm = ({
  children,
  label,
  onChange,
  onClose,
  errorText,
  value,
}: EditValueFormProps) => {
  const onDone = () => {
    if (value === null) return;
    onChange(value);
    onClose?.();
  };
  return (
    <View style={styles.content}>
      <Text role="heading" size="subtitle2" style={styles.title}>
        {`Change ${label}`}
      </Text>
      <View style={styles.fields}>
        {children}
        <Text aria-live="polite" size="finePrint" style={styles.errorText}>
          {value === null && errorText}
        </Text>
      </View>
      <OutlinedButton onPress={onClose}>Cancel</OutlinedButton>
      <ContainedButton isDisabled={value === null} onPress={onDone}>
        Done
      </ContainedButton>
    </View>
  );
};

type NumberFieldProps = { label: string; onChange: (digits: string) => void; value: string };

export const NumberField = ({ label, onChange, value }: NumberFieldProps) => (
  <View style={styles.field}>
    <Field
      keyboardType="number-pad"
      label={label}
      onChange={generateSetIntegerAsString({ setter: onChange })}
      // Selects the current number, so that typing replaces it.
      selectTextOnFocus
      value={value}
    />
  </View>
);
