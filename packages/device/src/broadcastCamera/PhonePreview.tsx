import { ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { createPhonePublisher } from "./phonePublisher";
import type { StreamPreviewProps } from "./types";
import { useRegisterPublisher } from "./useRegisterPublisher";

/** A phone that hasn't turned its window by then won't. */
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
 * The camera films in the direction that the window has when its view is made: in an upright one, a class would lie on its side.
 * Once there, the view stays, also while a page above it turns the window upright.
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
