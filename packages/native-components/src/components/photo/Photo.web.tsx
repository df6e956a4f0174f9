import { showLoaded } from "./showLoaded";
import type { PhotoProps } from "./types";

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
