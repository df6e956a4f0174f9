import type { ClipboardService } from "./types";

export const clipboard: ClipboardService = { copy: (text) => navigator.clipboard.writeText(text) };
