import { useImperativeHandle } from "react";
import { View } from "react-native";
import { phone } from "../simulator/phone";
import type { VideoProps } from "./types";

/** Plays nothing in unit tests. A test fires the video's events and reads its props. */
export const BrowserVideo = ({ ref, ...props }: VideoProps) => {
  useImperativeHandle(ref, () => ({ seek: (seconds) => phone.record("video", "seek", seconds) }));
  return <View accessibilityLabel="Video" {...props} />;
};
