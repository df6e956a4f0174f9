import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type CameraHandle = {
  /** Resolves with the picture as Base64 text, and rejects if no picture can be taken. `quality` ranges from 0 to 1. */
  takePictureAsync: (options: { base64: true; quality: number }) => Promise<{ base64: string }>;
};

/**
 * Shows a camera's live picture. The camera is silent, doesn't use the flash, and zooms when the user pinches. It requests the
 * camera permission itself.
 */
export type CameraViewProps = {
  type: "front" | "back";
  /** Renders the controls on top of the picture. */
  children?: (preview: { camera: CameraHandle }) => ReactNode;
  style?: StyleProp<ViewStyle>;
};
