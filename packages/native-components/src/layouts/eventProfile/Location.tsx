/*
 * Renders the place of a class in one of two ways. A class with a gym hands the gym's id to
 * `GymLocation`, which needs nothing else from here. Otherwise the chosen place gets a map, its
 * address lines and a button for directions, followed by the instructor's notes in a section of
 * their own.
 */
import { StyleSheet, View } from "react-native";
import { GymLocation, generateOpenLocationInMapsApp } from "../../components/gymLocation";
import { MapViewer } from "../../components/mapViewer";
import { OutlinedButton } from "../../components/outlinedButton";
import { Text } from "../../components/text";
import { graphql, type ResultOf } from "../../graphql";
import { getCityDistanceText } from "../../utilities/places";
import { SCREEN_PADDING } from "../../utilities/platform";
import { Section } from "./Section";

/**
 * The class query spreads this fragment by the name `Map`, so both have to be renamed together.
 */
const fragments = {
  class: graphql(`
    fragment Map on Class {
      id
      directions
      googlePlace { id address city lat long name state }
      gym { id }
    }
  `),
};

type LocationClass = ResultOf<typeof fragments.class>;

const styles = StyleSheet.create({
  address: { flex: 1, marginRight: SCREEN_PADDING },
  directions: { marginTop: 12, opacity: 0.5 },
  map: { marginTop: SCREEN_PADDING },
  row: { alignItems: "center", flexDirection: "row", marginTop: SCREEN_PADDING },
  section: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
});

type PlaceLocationProps = Pick<LocationClass, "directions"> & {
  place: NonNullable<LocationClass["googlePlace"]>;
};

/**
 * Returns nothing unless both coordinates are known, and then the notes are left out as well. The
 * comparison with null keeps 0, which is a valid latitude or longitude. With the name "A", the
 * address "A" and the city text "B", two lines remain, "A" and "B". Being unique, they can also
 * serve as React keys.
 */
const PlaceLocation = ({ directions, place }: PlaceLocationProps) => {
  const { address, id, lat: latitude, long: longitude, name } = place;
  if (latitude == null || longitude == null) return null;
  // Shared by the map and the button, so that both open the same place.
  const openDirections = generateOpenLocationInMapsApp({ latitude, longitude, placeId: id });
  // Some places have their address as their name. The set removes the duplicate line.
  const lines = new Set([name, address, getCityDistanceText(place)].filter((line) => !!line));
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

/** Shows where the class takes place: at its venue or at the place that the instructor has chosen. */
const LocationView = ({ directions, googlePlace, gym }: LocationClass) => {
  // The gym takes precedence: if a class has both, `googlePlace` and `directions` are ignored.
  if (gym) {
    return (
      <Section style={styles.section}>
        <GymLocation gymId={gym.id} />
      </Section>
    );
  }
  // Without a gym and a place this is null, and no section or line appears.
  return googlePlace && <PlaceLocation directions={directions} place={googlePlace} />;
};

export const Location = Object.assign(LocationView, { fragments });
