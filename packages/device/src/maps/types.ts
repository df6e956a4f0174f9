import type { ReactNode } from "react";
import type { ImageRequireSource, ImageURISource, StyleProp, ViewStyle } from "react-native";

export type MapPoint = { latitude: number; longitude: number };

/** A piece of the map: its middle and its height and width in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapMarker = MapPoint & {
  id: number | string;
  /** What a screen reader says. */
  label: string;
  /** The marker's picture in its own size. Maps with many markers draw it fastest. */
  image?: ImageRequireSource | ImageURISource;
  /** A drawn marker in place of a picture. */
  icon?: ReactNode;
  /** Without it a press on the marker is one on the map. */
  onPress?: () => void;
};

/** A map that can be zoomed and, unless `scrollEnabled` is false, moved. */
export type MapViewProps = {
  /** Where the map starts. Later changes don't move it. */
  initialRegion: MapRegion;
  markers: MapMarker[];
  onPress?: () => void;
  scrollEnabled?: boolean;
  showsMyLocationButton?: boolean;
  showsUserLocation?: boolean;
  style?: StyleProp<ViewStyle>;
};
