import { Image, StyleSheet } from "react-native";
import { getSimulatedPermissionStatus } from "../permissions/simulated";
import { encodeScene, getSceneImageUrl, type Scene } from "../pictures";
import { phone } from "../simulator/phone";
import { CameraFrame } from "./CameraFrame";
import type { CameraHandle, CameraViewProps } from "./types";

const PICTURE_SIZE = { width: 900, height: 1600 };

const scenes: Record<CameraViewProps["type"], Scene> = {
  front: { sky: "#b8d8e8", hill: "#7f9f7a", shirt: "#e0567a" },
  back: { sky: "#f2c08f", hill: "#4f7f86" },
};

export const SimulatedCamera = ({ children, style, type }: CameraViewProps) => {
  const camera: CameraHandle = {
    takePictureAsync: async (options) => {
      phone.record("camera", "takePictureAsync", { type, ...options });
      if (getSimulatedPermissionStatus(phone, "camera") !== "granted")
        throw new Error("The camera didn't return a picture");
      return { base64: await encodeScene(scenes[type], PICTURE_SIZE, options.quality) };
    },
  };
  return (
    <CameraFrame
      camera={camera}
      renderOverlay={children}
      picture={
        <Image
          accessibilityLabel={`Picture of the ${type} camera`}
          source={{ uri: getSceneImageUrl(scenes[type], PICTURE_SIZE) }}
          style={StyleSheet.absoluteFill}
        />
      }
      style={style}
    />
  );
};
