/** Lets the keyboard's key send a text of several lines. The keyboard stays open. */
export const getSendKeyProps = (onSend: () => void) =>
  ({ onSubmitEditing: onSend, submitBehavior: "submit" }) as const;
