import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import type { StepFieldProps } from "../signIn";
import { styles } from "./LoginField.styles";

export const LoginField = ({ label, onChange, ...inputProps }: StepFieldProps) => {
  const theme = useTheme();
  const [isFocused, { setClosed, setOpen }] = useIsOpen(inputProps.autoFocus ?? false);
  return (
    <View>
      {/* Hidden from screen readers, because the input has the same label. */}
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      <TextInput
        {...inputProps}
        aria-label={label ?? undefined}
        onBlur={setClosed}
        onChangeText={onChange}
        onFocus={setOpen}
        placeholderTextColor={getThemeColor({ key: "text50", theme })}
        style={[styles.input, isFocused && styles.inputFocused]}
      />
    </View>
  );
};
