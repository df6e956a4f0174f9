import type { SyntheticEvent } from "react";

/** Of a photo that can't be had the browser would draw a broken one. */
export const updateImageVisibility = ({ currentTarget, type }: SyntheticEvent<HTMLElement>): void => {
  currentTarget.style.visibility = type === "load" ? "visible" : "hidden";
};
