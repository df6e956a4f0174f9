import { VideoAirPlayButton } from "expo-video";
import { useEffect, useEffectEvent } from "react";
import type { AirPlayButtonProps } from "./types";

export const PhoneAirPlayButton = ({ onListOpenChange, style }: AirPlayButtonProps) => {
  // Once the button has unmounted, it no longer reports that the list has closed.
  const handleUnmount = useEffectEvent(() => onListOpenChange(false));
  useEffect(() => () => handleUnmount(), []);
  return (
    <VideoAirPlayButton
      onBeginPresentingRoutes={() => onListOpenChange(true)}
      onEndPresentingRoutes={() => onListOpenChange(false)}
      // Without this, the press would also reach the views around the button.
      onStartShouldSetResponder={() => true}
      style={style}
      tint="#ffffff"
    />
  );
};
