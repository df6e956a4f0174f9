import { colors } from "@quorvale/colors";
import { MapView } from "@quorvale/device";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";
import { isIos, isWeb } from "../../utilities/platform";
import { Icon } from "../icon";
import { styles } from "./MapViewer.styles";

/** What a map shows around a place at first. */
export const DEFAULT_MAP_SPAN = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

type MapViewerProps = {
  id: number | string;
  /** What the marker stands for. */
  label: string;
  latitude: number;
  longitude: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A small map with one place in its middle. */
export const MapViewer = ({ id, label, latitude, longitude, onPress, style }: MapViewerProps) => {
  const isPageOnTop = useIsPageOnTop();
  // Below another page an Android phone would keep the map alive, and make one more each time the page comes back.
  if (!isPageOnTop && !isIos && !isWeb) return <View style={[styles.map, style]} />;
  return (
    <MapView
      initialRegion={{ latitude, longitude, ...DEFAULT_MAP_SPAN }}
      markers={[
        {
          icon: <Icon color={colors.pink[600]} height={27} name="mapMarker" width={27} />,
          id,
          label,
          latitude,
          longitude,
        },
      ]}
      onPress={onPress}
      scrollEnabled={false}
      showsMyLocationButton
      showsUserLocation
      style={[styles.map, style]}
    />
  );
};
