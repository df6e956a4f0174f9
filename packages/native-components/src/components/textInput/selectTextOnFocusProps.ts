import type { FocusEvent, TextInputEndEditingEvent, TextInputInstance } from "react-native";
import { isIos } from "../../utilities/platform";

const selectAll = ({ currentTarget, nativeEvent }: FocusEvent) => {
  const { text } = nativeEvent as TextInputEndEditingEvent["nativeEvent"];
  (currentTarget as TextInputInstance).setSelection(0, text.length);
};

/** A phone selects the text itself. Only an iPhone doesn't when the field has the focus from the start. */
export const selectTextOnFocusProps = isIos ? { onFocus: selectAll } : {};
