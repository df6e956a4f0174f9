/*
 * Renders a touchable card with a gym's name, rating, and city and distance text. The props are
 * the gym's fields themselves, so a parent spreads the gym instead of passing it as one prop.
 * Pressing the card opens "VenueProfile" with the gym's id.
 */
import { colors } from "@quorvale/colors";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { assets } from "../../../assets";
import { Icon } from "../../../components/icon";
import { Picture } from "../../../components/picture";
import { RatingText } from "../../../components/ratingText";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { generateGoToRoute } from "../../../utilities/navigation";
import { getCityDistanceText } from "../../../utilities/places";
import { Section } from "../section";
import type { VenueGym } from "./Venue.fragments";
import { styles } from "./Venue.styles";

/** The venue that holds the class, and the way to its page. */
export const Venue = (gym: VenueGym) => {
  // The fragment doesn't spell out `id`, `rating` and `ratingTotal`. They come from the fields
  // that `RatingText.partial.gym` adds, so removing one there breaks this card too.
  const { id, name, rating, ratingTotal } = gym;
  const navigation = useNavigation();
  return (
    <Section>
      <Touchable
        onPress={generateGoToRoute({ navigation, params: { gymId: id }, routeName: "VenueProfile" })}
        style={styles.card}
      >
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          <RatingText rating={rating} ratingTotal={ratingTotal} size="small" textStyle={styles.subdued} />
          <View style={styles.town}>
            <Picture
              color={colors.blue[600]}
              height={12}
              source={assets.checkin}
              style={styles.pin}
              width={12}
            />
            <Text size="footnote" style={styles.subdued}>
              {getCityDistanceText(gym)}
            </Text>
          </View>
        </View>
        <Icon name="chevronRight" />
      </Touchable>
    </Section>
  );
};
