import { useGetLatest } from "@quorvale/hooks";
import { isIos } from "../utilities/platform";

/** By then an iPhone has corrected the last word, and the corrected text is drawn. */
const AUTOCORRECT_MS = 50;

/**
 * For every press that takes a typed text: an iPhone corrects the last word only after it. Sent at once, the text would go out
 * uncorrected, and come back into the empty field. `callback` has to read the text itself, so that it is the newest.
 */
export const useAfterAutocorrect = <Args extends unknown[]>(callback: (...args: Args) => void) => {
  const getLatestCallback = useGetLatest(callback);
  return isIos
    ? (...args: Args): void => void setTimeout(() => getLatestCallback()(...args), AUTOCORRECT_MS)
    : callback;
};
