import { isIos } from "../../utilities/platform";

/**
 * Returns the number of lines that a field for messages may grow to. On an iPhone, an empty field gets only one
 * line. Otherwise, it would stay as high as the message that was just sent.
 */
export const getMaxLines = (text: string): number => (isIos && !text ? 1 : 4);
