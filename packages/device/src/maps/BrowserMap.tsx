import { StyleSheet, View } from "react-native";
import { settings } from "../settings";
import { getCameraForRegion } from "./camera";
import type { MapRegion, MapViewProps } from "./types";

/** Smallest width and height, in pixels, that Google supports for an embedded map. */
const MIN_SIDE = 200;

const styles = StyleSheet.create({
  // Background color of Google's map, which is light in both themes.
  map: { backgroundColor: "#e5e3df", minHeight: MIN_SIDE },
});

/**
 * Returns Google's zoom level for a region. At level 0, the earth is 256 pixels wide. Each further level
 * doubles its width.
 */
const getZoomLevel = (region: MapRegion): number => {
  const { pixelsPerLongitude } = getCameraForRegion(region, { height: MIN_SIDE, width: MIN_SIDE });
  return Math.floor(Math.log2((pixelsPerLongitude * 360) / 256));
};

/**
 * Shows Google's embedded map with a single marker. Google's map handles presses itself, and links to
 * directions. Without an API key, nothing is shown.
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
        // Create a new iframe for each URL. Otherwise, each new URL would add a step to the browser's
        // history.
        key={url}
        loading="lazy"
        // Tell Google which site sends the request, because Google only accepts the key from this web site.
        referrerPolicy="strict-origin-when-cross-origin"
        src={url}
        style={{ border: 0, flex: 1, width: "100%" }}
        title={`Map: ${marker.label}`}
      />
    </View>
  );
};
