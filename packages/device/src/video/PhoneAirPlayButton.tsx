import { VideoAirPlayButton } from "expo-video";
import type { AirPlayButtonProps } from "./types";

export const PhoneAirPlayButton = ({ style }: AirPlayButtonProps) => (
  <VideoAirPlayButton style={style} tint="#ffffff" />
);
