import { Image } from "react-native";
import type { PhotoProps } from "./types";

export const Photo = ({ radius, size, uri, width = size }: PhotoProps) => (
  <Image source={{ uri }} style={{ borderRadius: radius, height: size, width }} />
);
