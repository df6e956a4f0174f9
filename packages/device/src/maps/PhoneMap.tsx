import { useState } from "react";
import { Image } from "react-native";
import MapView, { Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { platform } from "../platform";
import type { MapMarker, MapViewProps } from "./types";

/** On an iPhone the library doesn't load a marker's `image`: there it is drawn inside. */
const rendersImageInside = platform === "ios";

/** Milliseconds from an iPhone's word that a picture has loaded until it surely shows. */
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
      // With each frame the map copies anew what is drawn inside. A picture that is there doesn't change any more.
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
    onPress={onPress && (() => onPress())}
    provider={PROVIDER_GOOGLE}
    showsMyLocationButton={showsMyLocationButton}
  >
    {markers.map((marker) => (
      <PhoneMarker {...marker} key={marker.id} onPress={marker.onPress ?? onPress} />
    ))}
  </MapView>
);
