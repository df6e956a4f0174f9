/** Makes the return key send the text of a multiline field. The keyboard stays open. */
export const getSendKeyProps = (onSend: () => void) =>
  ({ onSubmitEditing: onSend, submitBehavior: "submit" }) as const;
