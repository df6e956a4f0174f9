import { Text } from "../text";

/** A `Text` that reports its number of lines through `onTextLayout`. Phones support this natively. */
export const LineCountingText = Text;
