import { useImperativeHandle } from "react";
import { View } from "react-native";
import { phone } from "../simulator/phone";
import type { VideoProps } from "./types";

/** In unit tests nothing plays: a test fires the video's events and reads its properties. */
export const BrowserVideo = ({ ref, ...props }: VideoProps) => {
  useImperativeHandle(ref, () => ({ seek: (seconds) => phone.record("video", "seek", seconds) }));
  return <View accessibilityLabel="Video" {...props} />;
};
