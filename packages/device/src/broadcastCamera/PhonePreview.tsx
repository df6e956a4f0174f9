import { ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { createPhonePublisher } from "./phonePublisher";
import type { StreamPreviewProps } from "./types";
import { useRegisterPublisher } from "./useRegisterPublisher";

/**
 * Maximum time to wait until the phone has rotated the window to landscape. After that, the camera starts
 * anyway.
 */
const ROTATION_TIMEOUT_MS = 2000;

const Camera = ({ style }: StreamPreviewProps) => {
  const [{ publisher, setView, ...handlers }] = useState(createPhonePublisher);
  const { bitrate, camera, frameRate, size } = useRegisterPublisher(publisher);
  return (
    <ApiVideoLiveStreamView
      {...handlers}
      camera={camera}
      ref={setView}
      style={StyleSheet.flatten(style) ?? undefined}
      video={{ fps: frameRate, resolution: size, ...(bitrate ? { bitrate } : undefined) }}
    />
  );
};

/**
 * Shows the camera once the window is in landscape, or after a timeout. The camera keeps the orientation in
 * which it starts. In a portrait window, it would film the class sideways. Once started, the camera stays
 * mounted, even if another screen turns the window to portrait.
 */
export const PhonePreview = (props: StreamPreviewProps) => {
  const { height, width } = useWindowDimensions();
  const [isReady, setIsReady] = useState(false);
  if (width > height && !isReady) setIsReady(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), ROTATION_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isReady && <Camera {...props} />;
};
