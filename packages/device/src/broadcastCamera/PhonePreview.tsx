import { ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { createPhonePublisher } from "./phonePublisher";
import type { StreamPreviewProps } from "./types";
import { useRegisterPublisher } from "./useRegisterPublisher";

/** How long to wait for the window to turn to landscape. A phone that hasn't turned it by then never will. */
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
 * The native camera view keeps the orientation that the window has when it mounts, and in a portrait window it would film the
 * class sideways. So it mounts only once the window is in landscape, or after a timeout. It then stays mounted, even while a
 * screen above it turns the window to portrait.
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
