import { useGetLatest } from "@quorvale/hooks";
import { isIos } from "../utilities/platform";

/** How long iOS takes to correct the last word, including the render with the corrected text. */
const AUTOCORRECT_MS = 50;

/**
 * Delays a handler that sends a typed text, because iOS corrects the last word only after the press. Without the delay, the text
 * would be sent uncorrected, and the correction would put it back into the emptied field. `callback` has to read the text itself,
 * so that it gets the corrected one.
 */
export const useAfterAutocorrect = <Args extends unknown[]>(callback: (...args: Args) => void) => {
  const getLatestCallback = useGetLatest(callback);
  return isIos
    ? (...args: Args): void => void setTimeout(() => getLatestCallback()(...args), AUTOCORRECT_MS)
    : callback;
};
