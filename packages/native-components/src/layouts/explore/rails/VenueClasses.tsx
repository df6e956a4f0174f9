import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { ClassCard } from "../../../components/classCard";
import { LoadingBox, Pulse } from "../../../components/loadingBox";
import { AsyncRail, Rail, useRailQuery } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { goForward } from "../../../utilities/navigation";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { getUpcomingRange, SOONEST_FIRST } from "../../../utilities/times";
import { getEventsParams, type SearchOrigin } from "./rails.utils";
import { useUnstartedClasses } from "./useUnstartedClasses";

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

const MAX_CLASSES = 3;
const MAX_MILES = 50;
const GAP = 12;
const HEIGHT = MAX_CLASSES * (ClassCard.HEIGHT + GAP) - GAP;

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: SCREEN_PADDING },
  placeholder: { borderRadius: 12, height: ClassCard.HEIGHT },
});

export const VenueClassesPlaceholder = () => (
  <Rail>
    <Pulse style={styles.cards}>
      <LoadingBox isStatic style={styles.placeholder} />
      <LoadingBox isStatic style={styles.placeholder} />
      <LoadingBox isStatic style={styles.placeholder} />
    </Pulse>
  </Rail>
);

/** Shows the next classes at nearby venues. */
export const VenueClasses = ({ searchOrigin: { lat, long, now } }: { searchOrigin: SearchOrigin }) => {
  const navigation = useNavigation();
  const { feed, ...state } = useRailQuery(classesQuery, {
    getFeed: ({ classesFeed }) => classesFeed,
    input: {
      excludeLowRatedInstructors: true,
      // Fetches more classes than are shown. When a class starts while the screen is open, the next one
      // replaces it.
      first: 25,
      includeFormats: ["IN_PERSON"],
      includeOwnedBy: ["VENUE"],
      isOver: false,
      lat,
      long,
      orderBy: SOONEST_FIRST,
      startTimeRange: getUpcomingRange({ days: 2, hoursAgo: 0, now }),
      type: "CLASS",
      withinDistance: MAX_MILES,
    },
  });
  const classes = useUnstartedClasses(feed?.classes ?? []);
  const goToClasses = () => {
    const params = { ...getEventsParams("venue", classes), distance: MAX_MILES, isDistanceOn: lat !== null };
    goForward({ navigation, params, routeName: "Events" });
  };
  return (
    <AsyncRail
      {...state}
      height={HEIGHT}
      isEmpty={!classes.length}
      onPressViewMore={goToClasses}
      title="Upcoming Venue Classes"
    >
      <View style={styles.cards}>
        {classes.slice(0, MAX_CLASSES).map((item) => (
          <ClassCard {...item} key={item.id} navigation={navigation} />
        ))}
      </View>
    </AsyncRail>
  );
};
