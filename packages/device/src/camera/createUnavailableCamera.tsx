import { StyleSheet, View } from "react-native";
import { Notice } from "../views/Notice";
import type { CameraViewProps } from "./types";

/**
 * Creates a camera view that shows the reason why there is no picture. The caller's controls, such as the
 * button to leave, are still rendered.
 */
export const createUnavailableCamera = (reason: Error) => {
  const camera = { takePictureAsync: () => Promise.reject(reason) };
  return ({ children, style }: CameraViewProps) => (
    <View style={style}>
      <Notice style={StyleSheet.absoluteFill} text={reason.message} />
      {children?.({ camera })}
    </View>
  );
};
