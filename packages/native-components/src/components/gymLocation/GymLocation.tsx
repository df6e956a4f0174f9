import { colors } from "@quorvale/colors";
import { MapView } from "@quorvale/device";
import { View } from "react-native";
import type { ResultOf } from "../../graphql";
import { Button } from "../button";
import { Icon } from "../icon";
import { Text } from "../text";
import { styles } from "./GymLocation.styles";
import { generateOpenLocationInMapsApp, getTownText } from "./GymLocation.utils";
import type { gymLocationQuery } from "./GymLocationDataLayer";

const SPAN = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

type GymLocationProps = { gym: NonNullable<ResultOf<typeof gymLocationQuery>["gym"]> };

export const GymLocation = ({ gym }: GymLocationProps) => {
  const { address, id, latitude, longitude, name } = gym;
  if (latitude == null || longitude == null) return null;
  const position = { latitude, longitude };
  const openDirections = generateOpenLocationInMapsApp(position);
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text>{name}</Text>
          <Text>{address}</Text>
          <Text>{getTownText(gym)}</Text>
        </View>
        <Button onPress={openDirections}>Get Directions</Button>
      </View>
      <MapView
        initialRegion={{ ...position, ...SPAN }}
        markers={[
          {
            ...position,
            icon: <Icon color={colors.pink[600]} height={27} name="mapMarker" width={27} />,
            id,
            label: name ?? "Venue",
          },
        ]}
        onPress={openDirections}
        scrollEnabled={false}
        showsMyLocationButton
        showsUserLocation
        style={styles.map}
      />
    </View>
  );
};
