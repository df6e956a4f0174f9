import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { Text } from "../../../components/text";
import { TextInput, type TextInputProps } from "../../../components/textInput";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeColor, type Theme } from "../../../utilities/theme";
import { styles } from "./LoginField.styles";

type LoginFieldProps = Pick<
  TextInputProps,
  "autoComplete" | "keyboardType" | "onChangeText" | "onSubmitEditing" | "placeholder" | "value"
> & { label: string; theme?: Theme };

/** The one field of a step, ready to be typed into. */
const LoginFieldView = ({ label, theme, ...inputProps }: LoginFieldProps) => {
  const [isFocused, { setClosed, setOpen }] = useIsOpen(true);
  return (
    <View>
      {/* The input says it already. */}
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      <TextInput
        {...inputProps}
        aria-label={label}
        autoFocus
        blurOnSubmit={false}
        onBlur={setClosed}
        onFocus={setOpen}
        placeholderTextColor={getThemeColor({ key: "text50", theme })}
        style={[styles.input, isFocused && styles.inputFocused]}
      />
    </View>
  );
};

export const LoginField = withTheme(LoginFieldView);
