import type { PhotoProps } from "./types";
import { updateImageVisibility } from "./updateImageVisibility";

/** Uses a plain `<img>`, because the `Image` of react-native-web slows down long lists. */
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
