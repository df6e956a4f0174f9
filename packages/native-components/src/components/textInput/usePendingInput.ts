import { useState } from "react";
import { usePendingWork } from "../../hooks/usePendingWork";

/** Takes the field's text, and gives what to call when a person changes it: what they have typed there isn't to be lost. */
export const usePendingInput = (text: string | undefined): (() => void) => {
  const [isTyped, setIsTyped] = useState(false);
  usePendingWork(isTyped && text !== "");
  return () => setIsTyped(true);
};
