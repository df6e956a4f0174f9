import { Image } from "react-native";
import type { ServerPictureProps } from "./types";

export const ServerPicture = ({ color, uri }: ServerPictureProps) => (
  <Image
    resizeMode="contain"
    source={{ cache: "force-cache", uri }}
    style={{ height: "100%", tintColor: color, width: "100%" }}
  />
);
