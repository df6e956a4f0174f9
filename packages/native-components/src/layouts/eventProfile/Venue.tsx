/*
 * Draws one pressable row for a gym: name, rating and town on the left, an arrow on the right. A
 * parent query can include the exported fragment and pass the resulting gym as props, so the row
 * sends no request of its own. Pressing it leads to the venue's page, with the gym's id as the
 * route parameter.
 */
import { colors } from "@quorvale/colors";
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { assets } from "../../assets";
import { Icon } from "../../components/icon";
import { Picture } from "../../components/picture";
import { RatingText } from "../../components/ratingText";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { graphql, type ResultOf } from "../../graphql";
import { generateGoToRoute } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import { SCREEN_PADDING } from "../../utilities/platform";
import { Section } from "./Section";

/**
 * RatingText adds its own selection, which is where rating and ratingTotal come from. The view
 * doesn't read city, distance and state by name; they reach getCityDistanceText with the whole
 * gym.
 */
const fragments = {
  gym: graphql(`fragment Venue on Gym { city distance name state ${RatingText.partial.gym} }`),
};

const styles = StyleSheet.create({
  card: { alignItems: "center", flexDirection: "row", padding: SCREEN_PADDING },
  name: { fontSize: 18 },
  pin: { marginRight: 4 },
  subdued: { opacity: 0.5 },
  texts: { flex: 1, gap: 6 },
  town: { alignItems: "center", flexDirection: "row" },
});

/** Shows the venue of the class, with a link to its page. */
const VenueView = (gym: ResultOf<typeof fragments.gym>) => {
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

/**
 * Carrying the fragment on the component keeps the view and the fields it needs together for
 * whoever renders it.
 */
export const Venue = Object.assign(VenueView, { fragments });
