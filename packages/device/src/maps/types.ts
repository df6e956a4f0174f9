import type { ReactNode } from "react";
import type { ImageRequireSource, ImageURISource, StyleProp, ViewStyle } from "react-native";

export type MapPoint = { latitude: number; longitude: number };

/** A section of the map: its middle, and its height and width in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapMarker = MapPoint & {
  id: number | string;
  /** Text for screen readers. */
  label: string;
  /** Image of the marker, shown at its own size. With many markers, images render faster than icons. */
  image?: ImageRequireSource | ImageURISource;
  /** Element to render instead of an image. */
  icon?: ReactNode;
  /** By default, a press on the marker counts as a press on the map. */
  onPress?: () => void;
};

/** Props of a map that the user can zoom and, unless `scrollEnabled` is false, drag. */
export type MapViewProps = {
  /** Region that the map shows first. Later changes don't move the map. */
  initialRegion: MapRegion;
  markers: MapMarker[];
  onPress?: () => void;
  scrollEnabled?: boolean;
  showsMyLocationButton?: boolean;
  showsUserLocation?: boolean;
  style?: StyleProp<ViewStyle>;
};
