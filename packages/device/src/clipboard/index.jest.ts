import type { ClipboardService } from "./types";

/** Unit tests have no page, which the browser's legacy fallback would need. */
export const clipboard: ClipboardService = { copy: (text) => navigator.clipboard.writeText(text) };
