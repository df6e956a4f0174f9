import { useEffect } from "react";
import { Image, View } from "react-native";
import { getSceneImageUrl, type Scene } from "../pictures";
import { phone } from "../simulator/phone";
import { type CaptureSettings, captureSession } from "./ingest";
import type { StreamPreviewProps } from "./types";
import { useRegisterPublisher } from "./useRegisterPublisher";

const scenes: Record<CaptureSettings["camera"], Scene> = {
  back: { sky: "#efe3cf", hill: "#9a7b5b", shirt: "#5b6fd6" },
  front: { sky: "#cfe0ef", hill: "#6f8f8a", shirt: "#e0567a" },
};

const UNREACHABLE = "The streaming server can't be reached";

export const SimulatedPreview = ({ style }: StreamPreviewProps) => {
  const settings = useRegisterPublisher({
    // Don't record the stream key. With the key, anybody could broadcast as the instructor.
    start: async (server) => {
      phone.record("broadcastCamera", "startStream", { server, ...captureSession.getSettings() });
      if (!phone.state.isStreamingServerReachable) throw new Error(UNREACHABLE);
    },
    stop: () => phone.record("broadcastCamera", "stopStream"),
  });
  useEffect(
    () =>
      phone.subscribe("isStreamingServerReachable", (isReachable) => {
        if (!isReachable) captureSession.handleStreamError(UNREACHABLE);
      }),
    [],
  );
  return (
    <View style={[{ overflow: "hidden" }, style]}>
      <Image
        accessibilityLabel={`Picture of the ${settings.camera} camera`}
        source={{ uri: getSceneImageUrl(scenes[settings.camera], settings.size) }}
        style={{ height: "100%", width: "100%" }}
      />
    </View>
  );
};
