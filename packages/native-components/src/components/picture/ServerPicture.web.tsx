import { useId } from "react";
import { updateImageVisibility } from "../photo/updateImageVisibility";
import type { ServerPictureProps } from "./types";

/** Uses a plain `<img>`, because the `Image` of react-native-web is slower. */
export const ServerPicture = ({ color, uri }: ServerPictureProps) => {
  const id = useId();
  return (
    <>
      <img
        alt=""
        decoding="async"
        draggable={false}
        onError={updateImageVisibility}
        onLoad={updateImageVisibility}
        src={uri}
        style={{ filter: color && `url(#${id})`, height: "100%", objectFit: "contain", width: "100%" }}
      />
      {color && (
        <svg aria-hidden style={{ height: 0, position: "absolute", visibility: "hidden", width: 0 }}>
          <filter id={id}>
            <feFlood floodColor={color} />
            <feComposite in2="SourceAlpha" operator="in" />
          </filter>
        </svg>
      )}
    </>
  );
};
