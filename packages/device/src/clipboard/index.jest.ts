import type { ClipboardService } from "./types";

/** The clipboard in unit tests. It has no legacy fallback like the browser's, which would need a page. */
export const clipboard: ClipboardService = { copy: (text) => navigator.clipboard.writeText(text) };
