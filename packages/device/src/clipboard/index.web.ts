import type { ClipboardService } from "./types";

/**
 * Copies text with the browser's legacy command. Browsers inside other apps support nothing else. Don't copy
 * from a hidden text field instead, because it would take the focus from an open modal.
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
