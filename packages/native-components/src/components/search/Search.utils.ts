/*
 * Builds the press handler of the "Clear" button. With `onClear`, neither the text nor the
 * keyboard is touched here.
 */
import { Keyboard } from "react-native";

type ClearOptions = {
  onChangeSearch?: (search: string) => void;
  /** Called instead of clearing the text. */
  onClear?: (() => void) | null;
};

export const generateClear =
  ({ onChangeSearch, onClear }: ClearOptions) =>
  (): void => {
    if (onClear) {
      onClear();
      return;
    }
    onChangeSearch?.("");
    Keyboard.dismiss();
  };
