/*
 * Shows a place that isn't a gym: a map, its name and address, a directions button and, in a
 * second section, the instructor's notes. The map and the button share one handler, so both open
 * the same point in the maps app.
 */
import { View } from "react-native";
import { generateOpenLocationInMapsApp } from "../../../components/gymLocation";
import { MapViewer } from "../../../components/mapViewer";
import { OutlinedButton } from "../../../components/outlinedButton";
import { Text } from "../../../components/text";
import { getCityDistanceText } from "../../../utilities/places";
import { Section } from "../section";
import type { LocationClass, Place } from "./Location.fragments";
import { styles } from "./Location.styles";

type PlaceLocationProps = Pick<LocationClass, "directions"> & { place: Place };

export const PlaceLocation = ({ directions, place }: PlaceLocationProps) => {
  const { address, id, lat: latitude, long: longitude, name } = place;
  // Compares with null because 0 is a valid coordinate, on the equator or the prime meridian.
  // Without both coordinates nothing is shown, not even the notes.
  if (latitude == null || longitude == null) return null;
  const openDirections = generateOpenLocationInMapsApp({ latitude, longitude, placeId: id });
  // Some places are known by their address only.
  const lines = new Set([name, address, getCityDistanceText(place)].filter((line) => !!line));
  // The set drops repeated lines and keeps their order: if name and address are both "12 High
  // Street", it appears once, followed by the city text if there is one. The lines also serve as
  // React keys, so they have to be unique.
  return (
    <>
      <Section style={styles.section}>
        <Text role="heading" size="subtitle2">
          Location
        </Text>
        <MapViewer
          id={id}
          label={name ?? "Location"}
          latitude={latitude}
          longitude={longitude}
          onPress={openDirections}
          style={styles.map}
        />
        <View style={styles.row}>
          <View style={styles.address}>
            {[...lines].map((line) => (
              <Text key={line} numberOfLines={1} size="body1">
                {line}
              </Text>
            ))}
          </View>
          <OutlinedButton onPress={openDirections} size="CONDENSED">
            Get Directions
          </OutlinedButton>
        </View>
      </Section>
      {!!directions && (
        <Section style={styles.section}>
          <Text role="heading" size="subtitle2">
            Direction and notes
          </Text>
          <Text size="body2" style={styles.directions}>
            {directions}
          </Text>
        </Section>
      )}
    </>
  );
};
