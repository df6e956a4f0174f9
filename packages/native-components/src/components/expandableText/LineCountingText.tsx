import { Text } from "../text";

/** A text that tells its number of lines, which a phone does by itself. */
export const LineCountingText = Text;
