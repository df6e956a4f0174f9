/*
 * Renders one row per amenity, with its name and, where the lookup by name finds one, a picture in
 * the theme's text color. The title belongs to the same section, so a venue without amenities
 * shows no heading either.
 */
import { View } from "react-native";
import { Picture } from "../../../components/picture";
import { Text } from "../../../components/text";
import { useTheme } from "../../../hooks/useTheme";
import { getThemeColor } from "../../../utilities/theme";
import { Section } from "../section";
import type { AmenitiesGym } from "./Amenities.fragments";
import { styles } from "./Amenities.styles";
import { getAmenityPicture } from "./Amenities.utils";

export const Amenities = ({ amenities }: AmenitiesGym) => {
  const theme = useTheme();
  // Covers null as well as an empty list.
  if (!amenities?.length) return null;
  const color = getThemeColor({ key: "text", theme });
  return (
    <Section style={styles.section} title="Amenities" titleStyle={styles.title}>
      {amenities.map(({ id, name }) => {
        // Undefined for a name that isn't in the map; the row then has the name alone.
        const picture = getAmenityPicture(name);
        return (
          <View key={id} style={styles.row}>
            <Text style={styles.name}>{name}</Text>
            {picture && <Picture color={color} height={18} source={picture} width={18} />}
          </View>
        );
      })}
    </Section>
  );
};
