import type { ClipboardService } from "./types";

/** The browsers within other apps know only this older way. It needs no field, from which an open window would take the focus. */
const copyByCommand = (text: string): boolean => {
  const write = (event: ClipboardEvent) => {
    event.preventDefault();
    event.clipboardData?.setData("text/plain", text);
  };
  document.addEventListener("copy", write);
  const isCopied = document.execCommand("copy");
  document.removeEventListener("copy", write);
  return isCopied;
};

export const clipboard: ClipboardService = {
  copy: async (text) => {
    try {
      await navigator.clipboard.writeText(text);
    } catch (error) {
      if (!copyByCommand(text)) throw error;
    }
  },
};
