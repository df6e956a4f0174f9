import type { ReactNode } from "react";
import { Animated, View } from "react-native";
import { useFieldLabel } from "../../hooks/useFieldLabel";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Text } from "../text";
import { TextInput, type TextInputProps } from "../textInput";
import { stylesheets } from "./Field.styles";

export type FieldProps = Omit<TextInputProps, "onBlur" | "onChange" | "onFocus"> & {
  label?: string | null;
  /** Called with the complete text after each change. */
  onChange?: (text: string) => void;
  /** The error message below the field. */
  error?: string | null;
  /** A button at the end of the line, such as "Resend" beside a verification code. */
  textButton?: ReactNode;
};

type FieldViewProps = FieldProps & {
  isFocused: boolean;
  isLabelUp: boolean;
  labelTopAnimation: Animated.Value;
  onBlur: () => void;
  onFocus: () => void;
};

export const Field = ({
  error,
  isFocused,
  isLabelUp,
  label,
  labelTopAnimation,
  onChange,
  textButton,
  ...inputProps
}: FieldViewProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const { nameProps, labelProps } = useFieldLabel(label);
  return (
    <View>
      <View style={themed(["row", isFocused && "rowFocused"])}>
        <View style={stylesheets.main.inputBox}>
          <Animated.View style={[stylesheets.main.labelBox, { top: labelTopAnimation }]}>
            <Text
              {...labelProps}
              numberOfLines={1}
              size={isLabelUp ? "footnote" : "body1"}
              style={themed("label")}
            >
              {label}
            </Text>
          </Animated.View>
          <TextInput
            {...nameProps}
            onChangeText={onChange}
            placeholderTextColor={getThemeColor({ key: "components.field.placeholder", theme })}
            style={stylesheets.main.input}
            {...inputProps}
          />
        </View>
        {textButton}
      </View>
      {!!error && (
        <Text role="alert" size="footnote" style={stylesheets.main.error}>
          {error}
        </Text>
      )}
    </View>
  );
};
