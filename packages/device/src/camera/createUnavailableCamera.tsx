import { StyleSheet, View } from "react-native";
import { Notice } from "../views/Notice";
import type { CameraViewProps } from "./types";

/** Says in the picture's place why there is none. The caller's controls, such as the way out, are there all the same. */
export const createUnavailableCamera = (reason: Error) => {
  const camera = { takePictureAsync: () => Promise.reject(reason) };
  return ({ children, style }: CameraViewProps) => (
    <View style={style}>
      <Notice style={StyleSheet.absoluteFill} text={reason.message} />
      {children?.({ camera })}
    </View>
  );
};
