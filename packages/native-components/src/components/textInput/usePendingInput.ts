import { useState } from "react";
import { usePendingWork } from "../../hooks/usePendingWork";

/**
 * Keeps the app from restarting while a field contains typed text. Call the returned function when the user
 * changes the text.
 */
export const usePendingInput = (text: string | undefined): (() => void) => {
  const [isTyped, setIsTyped] = useState(false);
  usePendingWork(isTyped && text !== "");
  return () => setIsTyped(true);
};
