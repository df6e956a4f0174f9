import { colors } from "@quorvale/colors";
import { MapView } from "@quorvale/device";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";
import { isIos, isWeb } from "../../utilities/platform";
import { Icon } from "../icon";
import { styles } from "./MapViewer.styles";

/** The area that a map initially shows around a place, in degrees. */
export const DEFAULT_MAP_SPAN = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

type MapViewerProps = {
  id: number | string;
  /** The marker's name for screen readers. */
  label: string;
  latitude: number;
  longitude: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A small map with a marker for one place in the middle. */
export const MapViewer = ({ id, label, latitude, longitude, onPress, style }: MapViewerProps) => {
  const isPageOnTop = useIsPageOnTop();
  // On Android, removes the map while another page covers this one. Otherwise, each return to this page would
  // create another map, and the old ones would stay alive.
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
