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
  /** What is changed. */
  label: string;
  onChange: (value: number | string) => void;
  onClose?: () => void;
  /** Says why the fields can't be taken, while they make up no value. */
  errorText?: string;
  /** What the fields make up. */
  value: number | string | null;
};

/** Inside a modal: the fields of one value, which counts only once it is confirmed. */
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
      // What is typed takes the place of the number that stands there.
      selectTextOnFocus
      value={value}
    />
  </View>
);
