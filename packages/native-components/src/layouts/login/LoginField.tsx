import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { withTheme } from "../../hooks/withTheme";
import { getThemeColor, type Theme } from "../../utilities/theme";
import type { StepFieldProps } from "../signIn";
import { styles } from "./LoginField.styles";

type LoginFieldProps = StepFieldProps & { theme?: Theme };

const LoginFieldView = ({ label, onChange, theme, ...inputProps }: LoginFieldProps) => {
  const [isFocused, { setClosed, setOpen }] = useIsOpen(inputProps.autoFocus ?? false);
  return (
    <View>
      {/* The input says it already. */}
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

export const LoginField = withTheme(LoginFieldView);
