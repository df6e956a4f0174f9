import { ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { createPhonePublisher } from "./phonePublisher";
import type { StreamPreviewProps } from "./types";
import { useCapture } from "./useCapture";

export const PhonePreview = ({ style }: StreamPreviewProps) => {
  const [{ publisher, setView, ...handlers }] = useState(createPhonePublisher);
  const { bitrate, camera, frameRate, size } = useCapture(publisher);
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
