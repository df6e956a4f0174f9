import type { FocusEvent, TextInputEndEditingEvent, TextInputInstance } from "react-native";
import { isIos } from "../../utilities/platform";

const selectAll = ({ currentTarget, nativeEvent }: FocusEvent) => {
  const { text } = nativeEvent as TextInputEndEditingEvent["nativeEvent"];
  (currentTarget as TextInputInstance).setSelection(0, text.length);
};

/** Phones select the text themselves. Only iPhones don't if the field gets the focus as soon as it mounts. */
export const selectTextOnFocusProps = isIos ? { onFocus: selectAll } : {};
