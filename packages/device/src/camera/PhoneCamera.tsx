import { useIsAppActive } from "@quorvale/hooks";
import { CameraView } from "expo-camera";
import { type RefObject, useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { platform } from "../platform";
import { CameraFrame } from "./CameraFrame";
import type { CameraHandle, CameraViewProps } from "./types";
import { usePinchZoom } from "./usePinchZoom";

/** Milliseconds that an iPhone's camera needs until it can take pictures. */
const IPHONE_START_MS = 1000;

/**
 * Returns a function that waits until an iPhone's camera can take pictures, as an earlier request would crash
 * the app. The camera starts again when it is flipped, and each time the app becomes active, even if only the
 * notification center had covered it. The function resolves with false if the camera is closed.
 */
const useIphoneStart = ({ isReady, type }: { isReady: boolean; type: CameraViewProps["type"] }) => {
  const [isAppActive] = useIsAppActive();
  const hasStarted = useRef(false);
  useEffect(() => {
    if (!isReady || !isAppActive) return;
    const timer = setTimeout(() => {
      hasStarted.current = true;
    }, IPHONE_START_MS);
    return () => {
      clearTimeout(timer);
      hasStarted.current = false;
    };
  }, [isAppActive, isReady, type]);
  return async (view: RefObject<CameraView | null>) => {
    while (!hasStarted.current && view.current) await new Promise((resolve) => setTimeout(resolve, 50));
    return hasStarted.current;
  };
};

export const PhoneCamera = ({ children, style, type }: CameraViewProps) => {
  const { zoom, touchHandlers } = usePinchZoom();
  const ref = useRef<CameraView>(null);
  const [isReady, setIsReady] = useState(false);
  const waitForIphone = useIphoneStart({ isReady, type });
  const camera: CameraHandle = {
    takePictureAsync: async (options) => {
      // Take no picture before the camera is ready. On Android, the request would never finish.
      const canTakePicture = platform === "ios" ? await waitForIphone(ref) : isReady;
      const picture = canTakePicture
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
          onCameraReady={() => setIsReady(true)}
          ref={ref}
          style={StyleSheet.absoluteFill}
          zoom={zoom}
        />
      }
      style={style}
    />
  );
};
