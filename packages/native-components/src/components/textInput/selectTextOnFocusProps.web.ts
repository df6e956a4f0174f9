import type { MouseEvent } from "react";

/**
 * Selects the text with each click. In a modal, the first field already has the focus, so a click would only
 * clear the selection.
 */
export const selectTextOnFocusProps = {
  // Waits until the browser has placed the cursor, which happens after the click handlers.
  onClick: ({ currentTarget }: MouseEvent<HTMLInputElement>) => void setTimeout(() => currentTarget.select()),
};
