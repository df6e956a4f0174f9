import type { PhotoProps } from "./types";
import { updateImageVisibility } from "./updateImageVisibility";

/** The browser's own element: that of the library is drawn three times for each photo, which long lists feel. */
export const Photo = ({ radius, size, uri, width = size }: PhotoProps) => (
  <img
    alt=""
    decoding="async"
    draggable={false}
    height={size}
    onError={updateImageVisibility}
    onLoad={updateImageVisibility}
    src={uri}
    style={{ borderRadius: radius, display: "block", objectFit: "cover" }}
    width={width}
  />
);
