import { type ApiVideoLiveStreamMethods, ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { capture } from "./ingest";
import type { StreamPreviewProps } from "./types";
import { useCapture } from "./useCapture";

export const PhonePreview = ({ style }: StreamPreviewProps) => {
  const ref = useRef<ApiVideoLiveStreamMethods>(null);
  /** Ends the wait of the start that is under way, if there is one. */
  const settle = useRef((_failure?: string) => {});
  const { bitrate, camera, frameRate, size } = useCapture({
    start: (server, streamKey) =>
      new Promise((resolve, reject) => {
        settle.current = (failure) => (failure === undefined ? resolve() : reject(new Error(failure)));
        ref.current
          ?.startStreaming(streamKey, server)
          .catch((reason: unknown) => reject(new Error(String(reason))));
      }),
    stop: () => {
      ref.current?.stopStreaming();
      settle.current("The stream was stopped");
    },
  });
  return (
    <ApiVideoLiveStreamView
      camera={camera}
      onConnectionFailed={(reason) => {
        settle.current(reason);
        capture.lose(reason);
      }}
      onConnectionSuccess={() => settle.current()}
      // It tells of each stop, too, and then perhaps only after the next start, which it says nothing about.
      onDisconnect={() => capture.lose("The server has closed the connection")}
      ref={ref}
      style={StyleSheet.flatten(style) ?? undefined}
      video={{ fps: frameRate, resolution: size, ...(bitrate ? { bitrate } : undefined) }}
    />
  );
};
