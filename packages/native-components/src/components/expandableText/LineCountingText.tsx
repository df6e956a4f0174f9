import { Text } from "../text";

/** A text that reports its number of lines through `onTextLayout`. Phones support this natively. */
export const LineCountingText = Text;
