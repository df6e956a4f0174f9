import type { ClipboardService } from "./types";

/** A unit test has no page for the browser's older way. */
export const clipboard: ClipboardService = { copy: (text) => navigator.clipboard.writeText(text) };
