import type { ClipboardService } from "./types";

/** The clipboard in unit tests. They can't use the browser's version, because its fallback needs a page. */
export const clipboard: ClipboardService = { copy: (text) => navigator.clipboard.writeText(text) };
