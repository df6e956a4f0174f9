import { use } from "react";
import { AlertContext } from "../context/alert";
import { getErrorTexts } from "../utilities/errors";

/** Returns a function that does the same as `showErrorAlert`, but in the app's own alert. */
export const useErrorAlert = () => {
  const { onOpen } = use(AlertContext);
  return (...args: Parameters<typeof getErrorTexts>): void => {
    const texts = getErrorTexts(...args);
    if (texts) onOpen({ ...texts, isOpen: true });
  };
};
