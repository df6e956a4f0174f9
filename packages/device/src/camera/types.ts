import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type CameraHandle = {
  /**
   * Resolves with the picture as Base64 text, and rejects if no picture can be taken. `quality` ranges from 0
   * to 1.
   */
  takePictureAsync: (options: { base64: true; quality: number }) => Promise<{ base64: string }>;
};

/**
 * Props of a view that shows a camera's live picture. The view requests the camera permission itself, and
 * zooms when the user pinches. It takes pictures silently and without the flash.
 */
export type CameraViewProps = {
  type: "front" | "back";
  /** Renders the controls on top of the picture. */
  children?: (preview: { camera: CameraHandle }) => ReactNode;
  style?: StyleProp<ViewStyle>;
};
