import type { PhotoProps } from "./types";

/** The browser's own element: that of the library is drawn three times for each photo, which long lists feel. */
export const Photo = ({ radius, size, uri }: PhotoProps) => (
  <img
    alt=""
    decoding="async"
    draggable={false}
    height={size}
    src={uri}
    style={{ borderRadius: radius, display: "block", objectFit: "cover" }}
    width={size}
  />
);
