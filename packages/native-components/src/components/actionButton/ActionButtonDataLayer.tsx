/*
 * Remembers whether the button is held down, and hands that state and its two setters to the view.
 */
import { useIsOpen } from "@quorvale/hooks";
import { ActionButton, type ActionButtonProps } from "./ActionButton";

export const ActionButtonDataLayer = (props: ActionButtonProps) => {
  const [isPressed, { setClosed, setOpen }] = useIsOpen(false);
  return <ActionButton {...props} isPressed={isPressed} onPressIn={setOpen} onPressOut={setClosed} />;
};
