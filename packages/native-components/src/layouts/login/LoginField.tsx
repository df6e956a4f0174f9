import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { useFieldLabel } from "../../hooks/useFieldLabel";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import type { StepFieldProps } from "../signIn";
import { styles } from "./LoginField.styles";

export const LoginField = ({ label, onChange, ...inputProps }: StepFieldProps) => {
  const theme = useTheme();
  const { nameProps, labelProps } = useFieldLabel(label);
  const [isFocused, { setClosed, setOpen }] = useIsOpen(inputProps.autoFocus ?? false);
  return (
    <View>
      <Text {...labelProps} style={styles.label}>
        {label}
      </Text>
      <TextInput
        {...inputProps}
        {...nameProps}
        onBlur={setClosed}
        onChangeText={onChange}
        onFocus={setOpen}
        placeholderTextColor={getThemeColor({ key: "text50", theme })}
        style={[styles.input, isFocused && styles.inputFocused]}
      />
    </View>
  );
};
