import { StyleSheet, View } from "react-native";
import { settings } from "../settings";
import { getCameraForRegion } from "./camera";
import type { MapRegion, MapViewProps } from "./types";

/** Google supports no map that is lower or narrower. */
const MIN_SIDE = 200;

const styles = StyleSheet.create({
  // The ground of Google's map, which is bright in both themes.
  map: { backgroundColor: "#e5e3df", minHeight: MIN_SIDE },
});

/** At zoom 0 the earth is 256 points wide, and twice as wide with each step. */
const getZoomLevel = (region: MapRegion): number => {
  const { pixelsPerLongitude } = getCameraForRegion(region, { height: MIN_SIDE, width: MIN_SIDE });
  return Math.floor(Math.log2((pixelsPerLongitude * 360) / 256));
};

/**
 * Google's embedded map, which marks one place. Presses are its own: it leads to the way there by itself. Without a key there
 * is none.
 */
export const BrowserMap = ({ initialRegion, markers: [marker], style }: MapViewProps) => {
  const { WEB_GOOGLE_API_KEY: key } = settings;
  if (!key || !marker) return null;
  const query = new URLSearchParams({
    key,
    q: `${marker.latitude},${marker.longitude}`,
    zoom: `${getZoomLevel(initialRegion)}`,
  });
  const url = `https://www.google.com/maps/embed/v1/place?${query}`;
  return (
    <View style={[styles.map, style]}>
      <iframe
        // In a frame that stays, another address would be one more step for the browser's back button.
        key={url}
        loading="lazy"
        // Google may take the key from this site only. It is told the site's name, also where the site's own policy tells nothing.
        referrerPolicy="strict-origin-when-cross-origin"
        src={url}
        style={{ border: 0, flex: 1, width: "100%" }}
        title={`Map: ${marker.label}`}
      />
    </View>
  );
};
