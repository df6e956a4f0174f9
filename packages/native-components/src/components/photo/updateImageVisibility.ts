import type { SyntheticEvent } from "react";

/** Hides an image that can't be loaded. Otherwise the browser would show its broken-image icon. */
export const updateImageVisibility = ({ currentTarget, type }: SyntheticEvent<HTMLElement>): void => {
  currentTarget.style.visibility = type === "load" ? "visible" : "hidden";
};
