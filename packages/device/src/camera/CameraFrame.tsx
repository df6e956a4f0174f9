import { useOnForeground } from "@quorvale/hooks";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { type PermissionStatus, permissions } from "../permissions";
import { Notice } from "../views/Notice";
import type { CameraHandle, CameraViewProps } from "./types";

type CameraFrameProps = Omit<ViewProps, "children"> & {
  camera: CameraHandle;
  renderOverlay: CameraViewProps["children"];
  picture: ReactNode;
};

/**
 * Requests the camera permission, and then shows the camera's picture. If the user grants the permission later
 * in the phone's settings, the picture appears when the app returns to the foreground. `renderOverlay` renders
 * the controls on top of it.
 */
export const CameraFrame = ({ camera, renderOverlay, picture, ...props }: CameraFrameProps) => {
  const [permission, setPermission] = useState<PermissionStatus | null>(null);
  useEffect(() => {
    permissions.request("camera").then(setPermission, () => setPermission("unavailable"));
  }, []);
  // Don't request the permission here. When Android's prompt closes, the app also returns to the foreground,
  // so the prompt would open again.
  useOnForeground(async () => {
    if ((await permissions.check("camera")) === "granted") setPermission("granted");
  }, permission !== "granted");
  return (
    <View {...props}>
      {permission === "granted" ? picture : null}
      {permission && permission !== "granted" ? (
        <Notice
          style={StyleSheet.absoluteFill}
          text="To take photos, allow access to your camera in your phone’s settings."
        />
      ) : null}
      {renderOverlay?.({ camera })}
    </View>
  );
};
