import { Image, Pressable } from "react-native";
import { phone } from "../simulator/phone";
import type { AirPlayButtonProps } from "./types";

const icon = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" fill="#fff">
    <path d="M12 14l6 7H6zM3 3h18v14h-3v-2h1V5H5v10h1v2H3z"/>
  </svg>`,
)}`;

export const SimulatedAirPlayButton = ({ style }: AirPlayButtonProps) => (
  <Pressable
    accessibilityLabel="AirPlay"
    accessibilityRole="button"
    onPress={() => phone.record("video", "showAirPlayDevices")}
    style={style}
  >
    <Image source={{ uri: icon }} style={{ height: 24, width: 24 }} />
  </Pressable>
);
