import type { SyntheticEvent } from "react";
import type { PhotoProps } from "./types";

/** Of a photo that can't be had the browser would draw a broken one. */
const showLoaded = ({ currentTarget, type }: SyntheticEvent<HTMLElement>) => {
  currentTarget.style.visibility = type === "load" ? "visible" : "hidden";
};

/** The browser's own element: that of the library is drawn three times for each photo, which long lists feel. */
export const Photo = ({ radius, size, uri, width = size }: PhotoProps) => (
  <img
    alt=""
    decoding="async"
    draggable={false}
    height={size}
    onError={showLoaded}
    onLoad={showLoaded}
    src={uri}
    style={{ borderRadius: radius, display: "block", objectFit: "cover" }}
    width={width}
  />
);
