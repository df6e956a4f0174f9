import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type CameraHandle = {
  /** Answers the picture as Base64 text; `quality` goes from 0 to 1. Fails when there is no picture to take. */
  takePictureAsync: (options: { base64: true; quality: number }) => Promise<{ base64: string }>;
};

/** The live picture of a camera: silent, without flash, zoomed by pinching. It asks for the permission itself. */
export type CameraViewProps = {
  type: "front" | "back";
  /** Draws what lies over the picture. */
  children?: (preview: { camera: CameraHandle }) => ReactNode;
  style?: StyleProp<ViewStyle>;
};
