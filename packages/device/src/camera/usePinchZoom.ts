import { useRef, useState } from "react";
import type { GestureResponderEvent } from "react-native";

/**
 * Distance in pixels that two fingers have to move apart to zoom from 0 (no zoom) to 1 (the camera's
 * maximum).
 */
const FULL_ZOOM_DISTANCE = 500;

const getFingerDistance = ({ nativeEvent }: GestureResponderEvent): number | null => {
  const [first, second] = nativeEvent.touches;
  return first && second ? Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) : null;
};

export const usePinchZoom = () => {
  const [zoom, setZoom] = useState(0);
  const lastDistance = useRef<number | null>(null);
  const onTouchMove = (event: GestureResponderEvent) => {
    const distance = getFingerDistance(event);
    if (distance !== null && lastDistance.current !== null) {
      const change = (distance - lastDistance.current) / FULL_ZOOM_DISTANCE;
      setZoom((current) => Math.min(1, Math.max(0, current + change)));
    }
    lastDistance.current = distance;
  };
  const onTouchEnd = () => {
    lastDistance.current = null;
  };
  return { zoom, touchHandlers: { onTouchMove, onTouchEnd } };
};
