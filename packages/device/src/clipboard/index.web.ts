import type { ClipboardService } from "./types";

/**
 * Copies text with the browser's legacy command, the only way that works in the browsers inside other apps. The text is provided
 * by a `copy` listener. The usual solution, a hidden text field, would take the focus from an open modal.
 */
const copyWithExecCommand = (text: string): boolean => {
  const handleCopy = (event: ClipboardEvent) => {
    event.preventDefault();
    event.clipboardData?.setData("text/plain", text);
  };
  document.addEventListener("copy", handleCopy);
  const isCopied = document.execCommand("copy");
  document.removeEventListener("copy", handleCopy);
  return isCopied;
};

export const clipboard: ClipboardService = {
  copy: async (text) => {
    try {
      await navigator.clipboard.writeText(text);
    } catch (error) {
      if (!copyWithExecCommand(text)) throw error;
    }
  },
};
