/*
 * Shows a venue's name, address and city next to a directions button, with a map below. The button
 * and the map share one handler, so a press on either opens the same position in the maps app.
 */
import { View } from "react-native";
import type { ResultOf } from "../../graphql";
import { getCityDistanceText } from "../../utilities/places";
import { Button } from "../button";
import { MapViewer } from "../mapViewer";
import { Text } from "../text";
import type { fragments } from "./GymLocation.fragments";
import { styles } from "./GymLocation.styles";
import { generateOpenLocationInMapsApp } from "./GymLocation.utils";

type GymLocationProps = { gym: ResultOf<typeof fragments.gym> };

export const GymLocation = ({ gym }: GymLocationProps) => {
  const { address, id, latitude, longitude, name } = gym;
  // Either coordinate missing hides the whole block, texts included. The loose comparison catches
  // null and undefined but accepts 0, which is a valid latitude or longitude.
  if (latitude == null || longitude == null) return null;
  // Holds plain numbers after the check above, as the map and the handler both require.
  const position = { latitude, longitude };
  const openDirections = generateOpenLocationInMapsApp(position);
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text>{name}</Text>
          <Text>{address}</Text>
          <Text>{getCityDistanceText(gym)}</Text>
        </View>
        <Button onPress={openDirections}>Get Directions</Button>
      </View>
      <MapViewer {...position} id={id} label={name ?? "Venue"} onPress={openDirections} style={styles.map} />
    </View>
  );
};
