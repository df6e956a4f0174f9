import { ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { createPhonePublisher } from "./phonePublisher";
import type { StreamPreviewProps } from "./types";
import { useRegisterPublisher } from "./useRegisterPublisher";

/** How long to wait until the window is in landscape. If the phone hasn't rotated the window by then, it never will. */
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
 * Shows the camera once the window is in landscape, or after a timeout. The native camera view keeps the orientation that the
 * window has when the view mounts, so in a portrait window, it would film the class sideways. Once mounted, the view stays, even
 * if another screen above it turns the window to portrait.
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
