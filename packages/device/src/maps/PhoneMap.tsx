import { useState } from "react";
import { Image } from "react-native";
import MapView, { Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { platform } from "../platform";
import type { MapMarker, MapViewProps } from "./types";

/**
 * Whether a marker's image is rendered as a child of the marker. This is necessary on iPhones, where the
 * library doesn't load the marker's `image` prop.
 */
const rendersImageInside = platform === "ios";

/** Milliseconds after an image's `onLoad` event until an iPhone has certainly rendered the image. */
const RENDER_MS = 500;

const PhoneMarker = ({ icon, image, label, latitude, longitude, onPress }: MapMarker) => {
  const [loadedImage, setLoadedImage] = useState<MapMarker["image"]>();
  return (
    <Marker
      accessibilityLabel={label}
      coordinate={{ latitude, longitude }}
      image={rendersImageInside ? undefined : image}
      onPress={() => onPress?.()}
      stopPropagation
      // Turn this off once the image has loaded. Otherwise, the map would copy the marker's content again for
      // every frame.
      tracksViewChanges={!image || image !== loadedImage}
    >
      {rendersImageInside && image ? (
        <Image onLoad={() => setTimeout(setLoadedImage, RENDER_MS, image)} source={image} />
      ) : (
        icon
      )}
    </Marker>
  );
};

export const PhoneMap = ({ markers, onPress, showsMyLocationButton = false, ...props }: MapViewProps) => (
  <MapView
    {...props}
    // A press on the name of a place only triggers this event.
    onPoiClick={onPress && (() => onPress())}
    onPress={onPress && (() => onPress())}
    provider={PROVIDER_GOOGLE}
    showsMyLocationButton={showsMyLocationButton}
  >
    {markers.map((marker) => (
      <PhoneMarker {...marker} key={marker.id} onPress={marker.onPress ?? onPress} />
    ))}
  </MapView>
);
