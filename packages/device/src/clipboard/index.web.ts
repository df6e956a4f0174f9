import type { ClipboardService } from "./types";

/** The browsers within other apps know only this older way. It needs no field, from which an open window would take the focus. */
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
