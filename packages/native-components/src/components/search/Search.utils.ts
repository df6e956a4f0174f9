import { Keyboard } from "react-native";

type ClearOptions = {
  onChangeSearch?: (search: string) => void;
  /** Replaces what clearing does. */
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
