import { useState } from "react";
import { usePendingWork } from "../../hooks/usePendingWork";

/**
 * Keeps the app from restarting while a field contains text that the user has typed. Takes the text of the field and returns a
 * function to call when the user changes it.
 */
export const usePendingInput = (text: string | undefined): (() => void) => {
  const [isTyped, setIsTyped] = useState(false);
  usePendingWork(isTyped && text !== "");
  return () => setIsTyped(true);
};
