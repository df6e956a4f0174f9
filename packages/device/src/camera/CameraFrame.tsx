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

/** Requests the camera permission, shows the picture once it is granted, and renders the caller's own controls on top. */
export const CameraFrame = ({ camera, renderOverlay, picture, ...props }: CameraFrameProps) => {
  const [permission, setPermission] = useState<PermissionStatus | null>(null);
  useEffect(() => {
    permissions.request("camera").then(setPermission, () => setPermission("unavailable"));
  }, []);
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
