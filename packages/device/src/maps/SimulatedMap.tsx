import { useState } from "react";
import { Image, PanResponder, Pressable, StyleSheet, Text, View } from "react-native";
import { getSimulatedPermissionStatus } from "../permissions/simulated";
import { phone } from "../simulator/phone";
import { getCameraAfterDrag, getCameraForRegion, getPointOffset, type MapCamera, zoomCamera } from "./camera";
import type { MapMarker, MapPoint, MapViewProps } from "./types";

/** Size that the map assumes before its first layout: that of a phone's screen. */
const PHONE_SIZE = { width: 390, height: 844 };

/** Side length in pixels of the background image, which is repeated as a tile. */
const TILE_SIZE = 480;

const townImageUrl = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE_SIZE}" height="${TILE_SIZE}" viewBox="0 0 120 120">
    <path d="M0 0h120v120H0z" fill="#eceae4"/>
    <path d="M31 31h28v28H31zM92 62h27v27H92z" fill="#c6e2b5"/>
    <path d="M0 96q30-12 60 0t60 0v14q-30 12-60 0t-60 0z" fill="#a9d3e8"/>
    <path d="M15 0v120M45 0v120M75 0v120M105 0v120M0 15h120M0 45h120M0 75h120" stroke="#fff" stroke-width="2"/>
    <path d="M0 60h120M60 0v120M90 0v120" stroke="#fff" stroke-width="4"/>
    <path d="M60 0v120" stroke="#f7dc8c" stroke-width="3"/>
  </svg>`,
)}`;

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    backgroundColor: "#ffffff",
    height: 30,
    justifyContent: "center",
    marginBottom: 1,
    width: 30,
  },
  buttons: { position: "absolute", right: 10, top: 10 },
  map: { backgroundColor: "#eceae4", overflow: "hidden" },
  center: { left: "50%", position: "absolute", top: "50%" },
  userPosition: {
    backgroundColor: "#2f7de1",
    borderColor: "#ffffff",
    borderRadius: 9,
    borderWidth: 3,
    height: 18,
    margin: -9,
    width: 18,
  },
  pin: {
    backgroundColor: "#e0567a",
    borderBottomRightRadius: 0,
    borderRadius: 12,
    height: 24,
    transform: [{ rotate: "45deg" }],
    width: 24,
  },
});

const getDragHandlers = (onDrag: (x: number, y: number) => void) => {
  let last = { x: 0, y: 0 };
  return PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.hypot(dx, dy) > 4,
    onPanResponderGrant: () => {
      last = { x: 0, y: 0 };
    },
    onPanResponderMove: (_event, { dx, dy }) => {
      onDrag(dx - last.x, dy - last.y);
      last = { x: dx, y: dy };
    },
  }).panHandlers;
};

const getPointStyle = (point: MapPoint, camera: MapCamera) => {
  const { x, y } = getPointOffset(point, camera);
  return { transform: [{ translateX: x }, { translateY: y }] };
};

/**
 * Returns the style that moves the background with the map. Moving it by less than one tile is enough,
 * because all tiles look the same.
 */
const getBackgroundStyle = (camera: MapCamera) => {
  const { x, y } = getPointOffset({ latitude: 0, longitude: 0 }, camera);
  return { transform: [{ translateX: x % TILE_SIZE }, { translateY: y % TILE_SIZE }] };
};

const Marker = ({ icon, image, label, onPress }: MapMarker) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole={onPress ? "button" : "image"}
    disabled={!onPress}
    onPress={() => onPress?.()}
    style={{ position: "absolute", transform: [{ translateX: "-50%" }, { translateY: "-100%" }] }}
  >
    {icon ?? (image ? <Image source={image} /> : <View style={styles.pin} />)}
  </Pressable>
);

const MapButton = ({ label, onPress, symbol }: { label: string; onPress: () => void; symbol: string }) => (
  <Pressable accessibilityLabel={label} accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text>{symbol}</Text>
  </Pressable>
);

export const SimulatedMap = ({
  initialRegion,
  markers,
  onPress,
  scrollEnabled = true,
  showsMyLocationButton,
  showsUserLocation,
  style,
}: MapViewProps) => {
  const [camera, setCamera] = useState(() => getCameraForRegion(initialRegion, PHONE_SIZE));
  const [dragHandlers] = useState(() =>
    getDragHandlers((x, y) => setCamera((current) => getCameraAfterDrag(current, x, y))),
  );
  const { position } = phone.state;
  const isUserVisible = showsUserLocation && getSimulatedPermissionStatus(phone, "location") === "granted";
  return (
    <View
      onLayout={({ nativeEvent }) => setCamera(getCameraForRegion(initialRegion, nativeEvent.layout))}
      style={[styles.map, style]}
      {...(scrollEnabled ? dragHandlers : undefined)}
    >
      <Image
        resizeMode="repeat"
        source={{ uri: townImageUrl }}
        style={[
          { bottom: -TILE_SIZE, left: -TILE_SIZE, position: "absolute", right: -TILE_SIZE, top: -TILE_SIZE },
          getBackgroundStyle(camera),
        ]}
      />
      {onPress ? (
        <Pressable aria-label="Map" onPress={() => onPress()} role="group" style={StyleSheet.absoluteFill} />
      ) : null}
      {isUserVisible ? (
        <View style={[styles.center, getPointStyle(position, camera)]}>
          <View accessibilityLabel="You are here" accessibilityRole="image" style={styles.userPosition} />
        </View>
      ) : null}
      {markers.map((marker) => (
        <View key={marker.id} style={[styles.center, getPointStyle(marker, camera)]}>
          <Marker {...marker} onPress={marker.onPress ?? onPress} />
        </View>
      ))}
      <View style={styles.buttons}>
        <MapButton label="Zoom in" onPress={() => setCamera(zoomCamera(camera, 2))} symbol="+" />
        <MapButton label="Zoom out" onPress={() => setCamera(zoomCamera(camera, 1 / 2))} symbol="−" />
        {isUserVisible && showsMyLocationButton ? (
          <MapButton label="My location" onPress={() => setCamera({ ...camera, ...position })} symbol="◎" />
        ) : null}
      </View>
    </View>
  );
};
