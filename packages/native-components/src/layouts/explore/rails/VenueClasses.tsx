import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { ClassCard } from "../../../components/classCard";
import { LoadingBox } from "../../../components/loadingBox";
import { Rail } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { generateGoToRoute } from "../../../utilities/navigation";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { getTimeRange, type Standpoint } from "./rails.utils";
import { useRailQuery } from "./useRailQuery";

const classesQuery = graphql(
  `
    query Explore_Classes_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { gym { id isOpen } ...ClassCard }
      }
    }
  `,
  [ClassCard.fragments.class],
);

const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: SCREEN_PADDING },
  placeholder: { borderRadius: 12, height: ClassCard.HEIGHT },
});

const params = { format: "venue", isFormatOn: true } as const;

export const VenueClassesPlaceholder = () => (
  <Rail>
    <View aria-hidden style={styles.cards}>
      <LoadingBox style={styles.placeholder} />
      <LoadingBox style={styles.placeholder} />
      <LoadingBox style={styles.placeholder} />
    </View>
  </Rail>
);

/** The next few classes at the venues around. */
export const VenueClasses = ({ standpoint: { lat, long, now } }: { standpoint: Standpoint }) => {
  const navigation = useNavigation();
  const data = useRailQuery(classesQuery, {
    input: {
      excludeLowRatedInstructors: true,
      first: 3,
      includeFormats: ["IN_PERSON"],
      includeOwnedBy: ["VENUE"],
      isOver: false,
      lat,
      long,
      startTimeRange: getTimeRange({ days: 2, hoursAgo: 1, now }),
      type: "CLASS",
      withinDistance: 50,
    },
  });
  const classes = data?.classesFeed?.classes;
  if (!classes?.length) return null;
  return (
    <Rail
      onPressViewMore={generateGoToRoute({ navigation, params, routeName: "Events" })}
      title="Upcoming Venue Classes"
    >
      <View style={styles.cards}>
        {classes.map((item) => (
          <ClassCard {...item} key={item.id} navigation={navigation} />
        ))}
      </View>
    </Rail>
  );
};
