/*
 * Draws the form for suggesting an instructor. It keeps no state: each edit goes up through
 * `onChange` with the field's name, and the new text and warnings come back as props. "Submit"
 * sits in the frame's header and is disabled during sending.
 */
import { KeyboardForm } from "@quorvale/device";
import { View } from "react-native";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { TextInput, type TextInputProps } from "../../components/textInput";
import { ScreenTitle } from "../../context/screenTitle";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./SuggestInstructor.styles";
import { formatInstagramHandle, type Suggestion, type Warnings } from "./SuggestInstructor.utils";

type SuggestInstructorProps = {
  isSending: boolean;
  onBack: () => void;
  /**
   * Takes the complete new text of the field, not just the typed characters.
   */
  onChange: (field: keyof Suggestion, text: string) => void;
  onSubmit: () => void;
  suggestion: Suggestion;
  /**
   * A field without a message shows no warning.
   */
  warnings: Warnings;
};

export const SuggestInstructor = ({
  isSending,
  onBack,
  onChange,
  onSubmit,
  suggestion,
  warnings,
}: SuggestInstructorProps) => {
  const themed = useThemeStyles(stylesheets);
  // Called as a function, not rendered as a component. A component defined here would be a new
  // type on each render, so React would remount the input and it would lose focus after a
  // keystroke. `props` is spread last so that a field can replace the defaults, as the Instagram
  // field does with `onChangeText`.
  const renderField = (field: keyof Suggestion, props: TextInputProps) => (
    <View>
      <TextInput
        onChangeText={(text) => onChange(field, text)}
        returnKeyType={props.multiline ? undefined : "done"}
        style={themed("input")}
        value={suggestion[field]}
        {...props}
      />
      {warnings[field] && (
        <Text role="alert" style={themed("warning")}>
          {warnings[field]}
        </Text>
      )}
    </View>
  );
  return (
    <ScreenFrame
      onPressBack={onBack}
      right={
        <TextButton color="BLUE" isDisabled={isSending} onPress={onSubmit}>
          Submit
        </TextButton>
      }
    >
      <ScreenTitle title="Suggest a New Instructor" />
      <KeyboardForm contentContainerStyle={stylesheets.main.content}>
        <Text style={stylesheets.main.message}>
          Enter the information of the instructor you’d like to see on Quorvale. First and last name are
          required.
        </Text>
        {renderField("firstName", { autoCorrect: false, maxLength: 40, placeholder: "First name*" })}
        {renderField("lastName", { autoCorrect: false, maxLength: 40, placeholder: "Last name*" })}
        {renderField("instagramHandle", {
          autoCapitalize: "none",
          autoCorrect: false,
          maxLength: 31,
          onChangeText: (text) => onChange("instagramHandle", formatInstagramHandle(text)),
          placeholder: "Instagram handle",
        })}
        {renderField("phoneNumber", {
          autoComplete: "tel",
          keyboardType: "number-pad",
          maxLength: 40,
          placeholder: "Phone",
          textContentType: "telephoneNumber",
        })}
        {renderField("anythingElse", {
          maxLength: 300,
          multiline: true,
          placeholder: "Anything else we should know? \n  (300 character limit)",
        })}
      </KeyboardForm>
    </ScreenFrame>
  );
};
