/*
 * Runs the suggestion form: it keeps the values and warnings, validates on submit and sends the
 * suggestion. `useEditForm` owns the values and calls `send` and `showSuccess`.
 */
import { alert } from "@quorvale/device";
import { useState } from "react";
import { Keyboard } from "react-native";
import { graphql, useSendMutation } from "../../graphql";
import { useEditForm } from "../../hooks/useEditForm";
import type { ScreenProps } from "../../routes";
import { noOutcomeCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { SuggestInstructor } from "./SuggestInstructor";
import {
  empty,
  getSuggestionInput,
  type Suggestion,
  validateSuggestion,
  type Warnings,
} from "./SuggestInstructor.utils";

const suggestInstructorMutation = graphql(`
  mutation SuggestInstructor_suggestInstructor($input: SuggestInstructorInput!) {
    suggestInstructor(input: $input) { id }
  }
`);

const THANKS =
  "Thanks for your suggestion! We’ll be sure to pass this information to our team so they can contact the instructor.";

export const SuggestInstructorDataLayer = ({ navigation }: ScreenProps<"SuggestInstructor">) => {
  const [suggestInstructor] = useSendMutation(suggestInstructorMutation);
  const sendOnce = useSendOnce({
    outcomeCheck: noOutcomeCheck,
    key: "InstructorSuggestion",
    send: (input: ReturnType<typeof getSuggestionInput>) => suggestInstructor({ input }),
  });
  const [warnings, setWarnings] = useState<Warnings>({});
  const { change, goBack, isSaving, save, values, valuesToSend } = useEditForm({
    backupRouteName: "Settings",
    empty,
    navigation,
    send: (suggestion) => sendOnce(getSuggestionInput(suggestion)),
    // Leaving waits for "OK". The alert isn't cancelable, so it can't be dismissed on Android
    // without calling `leave`.
    showSuccess: (leave) =>
      alert("Form Received!", THANKS, [{ text: "OK", onPress: leave }], { cancelable: false }),
  });
  const onChange = (field: keyof Suggestion, text: string) => {
    change({ [field]: text });
    // Clears only the edited field's message; the others stay until the next submit.
    setWarnings((current) => ({ ...current, [field]: undefined }));
  };
  const onSubmit = () => {
    Keyboard.dismiss();
    // Checks the values meant for sending, which the hook keeps apart from the displayed `values`.
    const newWarnings = validateSuggestion(valuesToSend);
    setWarnings(newWarnings);
    // Counts keys, so `validateSuggestion` must omit valid fields instead of setting them to
    // undefined.
    if (!Object.keys(newWarnings).length) save();
  };
  return (
    <SuggestInstructor
      isSending={isSaving}
      onBack={goBack}
      onChange={onChange}
      onSubmit={onSubmit}
      suggestion={values}
      warnings={warnings}
    />
  );
};
