import { useImperativeHandle } from "react";
import { View } from "react-native";
import { phone } from "../simulator/phone";
import type { VideoProps } from "./types";

/** The video player in unit tests, which plays nothing. Tests fire its events and read its props. */
export const BrowserVideo = ({ ref, ...props }: VideoProps) => {
  useImperativeHandle(ref, () => ({ seek: (seconds) => phone.record("video", "seek", seconds) }));
  return <View accessibilityLabel="Video" {...props} />;
};
