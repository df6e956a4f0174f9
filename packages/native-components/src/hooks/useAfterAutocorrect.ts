import { useGetLatest } from "@quorvale/hooks";
import { isIos } from "../utilities/platform";

/** By then an iPhone has corrected the last word, and the corrected text is drawn. */
const CORRECTION_TIME = 50;

/**
 * For every press that takes a typed text: an iPhone corrects the last word only after it. Sent at once, the text would go out
 * uncorrected, and come back into the empty field. `take` has to read the text itself, so that it is the newest.
 */
export const useAfterAutocorrect = <Pressed extends unknown[]>(take: (...pressed: Pressed) => void) => {
  const readTake = useGetLatest(take);
  return isIos
    ? (...pressed: Pressed): void => void setTimeout(() => readTake()(...pressed), CORRECTION_TIME)
    : take;
};
