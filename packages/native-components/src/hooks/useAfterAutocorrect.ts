import { useGetLatest } from "@quorvale/hooks";
import { isIos } from "../utilities/platform";

/** How long iOS takes to correct the last word, including the render that shows the corrected text. */
const AUTOCORRECT_MS = 50;

/**
 * Delays a handler that sends typed text, because iOS only corrects the last word after the user has tapped
 * "Send". Without the delay, the text would be sent uncorrected. The correction would then reappear in the
 * emptied field. `callback` has to read the text itself, because an argument would still contain the
 * uncorrected text.
 */
export const useAfterAutocorrect = <Args extends unknown[]>(callback: (...args: Args) => void) => {
  const getLatestCallback = useGetLatest(callback);
  return isIos
    ? (...args: Args): void => void setTimeout(() => getLatestCallback()(...args), AUTOCORRECT_MS)
    : callback;
};
