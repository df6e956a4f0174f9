import MapView, { Marker, PROVIDER_GOOGLE } from "react-native-maps";
import type { MapViewProps } from "./types";

export const PhoneMap = ({ markers, onPress, showsMyLocationButton = false, ...props }: MapViewProps) => (
  <MapView
    {...props}
    onPress={onPress && (() => onPress())}
    provider={PROVIDER_GOOGLE}
    showsMyLocationButton={showsMyLocationButton}
  >
    {markers.map(({ icon, id, image, label, latitude, longitude, onPress: onMarkerPress = onPress }) => (
      <Marker
        accessibilityLabel={label}
        coordinate={{ latitude, longitude }}
        image={image}
        key={id}
        onPress={() => onMarkerPress?.()}
        stopPropagation
      >
        {icon}
      </Marker>
    ))}
  </MapView>
);
