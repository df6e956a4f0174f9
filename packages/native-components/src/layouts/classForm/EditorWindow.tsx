import type { ReactNode } from "react";
import { View } from "react-native";
import { ContainedButton } from "../../components/containedButton";
import { Field } from "../../components/field";
import { OutlinedButton } from "../../components/outlinedButton";
import { Text } from "../../components/text";
import { generateSetIntegerAsString } from "../../routes";
import { styles } from "./EditorWindow.styles";

type EditorWindowProps = {
  children: ReactNode;
  /** What is changed. */
  label: string;
  onClose?: () => void;
  /** None while the fields hold nothing that can be taken. */
  onDone: (() => void) | null;
};

/** Inside a modal: the fields of one value, which counts only once it is confirmed. */
export const EditorWindow = ({ children, label, onClose, onDone }: EditorWindowProps) => (
  <View style={styles.content}>
    <Text role="heading" size="subtitle2" style={styles.title}>
      {`Change ${label}`}
    </Text>
    {children}
    <OutlinedButton onPress={onClose}>Cancel</OutlinedButton>
    <ContainedButton isDisabled={!onDone} onPress={onDone ?? undefined}>
      Done
    </ContainedButton>
  </View>
);

type NumberFieldProps = { label: string; onChange: (digits: string) => void; value: string };

export const NumberField = ({ label, onChange, value }: NumberFieldProps) => (
  <Field
    keyboardType="number-pad"
    label={label}
    onChange={generateSetIntegerAsString({ setter: onChange })}
    value={value}
  />
);
