/*
 * Lists the amenities of a venue in rows, with the name on the left and, where one is known, an
 * icon on the right. The data comes from the component's own fragment, and the icon is looked up
 * by the amenity's name.
 */
import { StyleSheet, View } from "react-native";
import { assets } from "../../assets";
import { Picture, type PictureSource } from "../../components/picture";
import { Text } from "../../components/text";
import { graphql, type ResultOf } from "../../graphql";
import { Section } from "./Section";

const fragments = {
  gym: graphql(`fragment AmenitiesSection on Gym2 { id amenities { id name } }`),
};

type AmenitiesGym = ResultOf<typeof fragments.gym>;

/**
 * A long name shrinks and wraps instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  name: { flexShrink: 1, fontSize: 14 },
  row: { alignItems: "center", flexDirection: "row", justifyContent: "space-between", marginBottom: 14 },
  section: { paddingBottom: 12 },
  title: { marginBottom: 23 },
});

/**
 * The keys must equal the names in the data exactly, including case and spaces: "Lockers" finds an
 * icon, "lockers" doesn't. Null is part of the key type so that an amenity without a name can be
 * looked up without a check.
 */
const pictures = new Map<string | null, PictureSource>([
  ["Changing Rooms", assets.changingRooms],
  ["Childcare", assets.childCare],
  ["Equipment Rental", assets.equipmentRental],
  ["Lockers", assets.lockers],
  ["Parking", assets.parking],
  ["Showers", assets.showers],
  ["Snacks", assets.snacks],
]);

/** Returns the icon of an amenity. Only common amenities have one. */
const getAmenityPicture = (name: string | null): PictureSource | undefined => pictures.get(name);

const AmenitiesView = ({ amenities }: AmenitiesGym) => {
  // Covers both a null list and an empty one, so the heading never stands alone.
  if (!amenities?.length) return null;
  return (
    <Section style={styles.section} title="Amenities" titleStyle={styles.title}>
      {amenities.map(({ id, name }) => {
        // Undefined for a name outside the map. The row then shows the text only.
        const picture = getAmenityPicture(name);
        return (
          <View key={id} style={styles.row}>
            <Text style={styles.name}>{name}</Text>
            {picture && <Picture height={18} source={picture} width={18} />}
          </View>
        );
      })}
    </Section>
  );
};

/**
 * The page query lists `Amenities.fragments.gym` among its dependencies, which is why the fragment
 * travels with the component.
 */
export const Amenities = Object.assign(AmenitiesView, { fragments });
