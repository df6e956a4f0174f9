import type { MouseEvent } from "react";

/**
 * In browsers, a modal focuses its first field when it opens. The first click on that field would then clear the selection, so
 * each click selects the text again.
 */
export const selectTextOnFocusProps = {
  // The browser places the cursor after the click handlers have run, so the text has to be selected after that.
  onClick: ({ currentTarget }: MouseEvent<HTMLInputElement>) => void setTimeout(() => currentTarget.select()),
};
