import type { ClipboardService } from "./types";

/**
 * Copies a text in the legacy way, the only one that works in the browsers inside other apps. A `copy` listener replaces the
 * usual hidden text field, which would take the focus from an open modal.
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
