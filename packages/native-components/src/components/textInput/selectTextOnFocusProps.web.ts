import type { MouseEvent } from "react";

/** In a browser a window gives its first field the focus, and the first press on that field ends the selection. */
export const selectTextOnFocusProps = {
  // The browser places the cursor once everybody has heard of the press.
  onClick: ({ currentTarget }: MouseEvent<HTMLInputElement>) => void setTimeout(() => currentTarget.select()),
};
