import { CameraView } from "expo-camera";
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { CameraFrame } from "./CameraFrame";
import type { CameraHandle, CameraViewProps } from "./types";
import { usePinchZoom } from "./usePinchZoom";

export const PhoneCamera = ({ children, style, type }: CameraViewProps) => {
  const { zoom, touchHandlers } = usePinchZoom();
  const ref = useRef<CameraView>(null);
  const isReady = useRef(false);
  const camera: CameraHandle = {
    takePictureAsync: async (options) => {
      // Take no picture before the camera is ready. On Android, the request would never finish.
      const picture = isReady.current
        ? await ref.current?.takePictureAsync({ ...options, shutterSound: false })
        : undefined;
      if (!picture?.base64) throw new Error("The camera didn't return a picture");
      return { base64: picture.base64 };
    },
  };
  return (
    <CameraFrame
      {...touchHandlers}
      camera={camera}
      renderOverlay={children}
      picture={
        <CameraView
          facing={type}
          flash="off"
          mute
          onCameraReady={() => {
            isReady.current = true;
          }}
          ref={ref}
          style={StyleSheet.absoluteFill}
          zoom={zoom}
        />
      }
      style={style}
    />
  );
};
