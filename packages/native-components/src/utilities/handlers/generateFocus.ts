import type { RefObject } from "react";
import { Keyboard } from "react-native";
import { isAndroid } from "../platform";

type Input = { blur: () => void; focus: () => void };

export const generateFocus = (input: RefObject<Input | null>) => (): void => {
  // On Android, the back button closes the keyboard, but the field keeps the focus. `focus()` does nothing then.
  if (isAndroid && !Keyboard.isVisible()) input.current?.blur();
  input.current?.focus();
};
