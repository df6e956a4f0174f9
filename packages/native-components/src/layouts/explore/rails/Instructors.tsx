/*
 * Shows a titled carousel of instructors, whose order and selection the caller sets through
 * `filters`. The query result passes through `shouldShow` on the device, and what remains decides
 * both the cards and whether the section counts as empty. `AsyncRail` receives the rest of the
 * query's state.
 */
import { useNavigation } from "@react-navigation/native";
import { Carousel } from "../../../components/carousel";
import { InstructorCard, type InstructorCardInstructor } from "../../../components/instructorCard";
import { AsyncRail, useRailQuery } from "../../../components/rail";
import { graphql, type VariablesOf } from "../../../graphql";
import { generateGoToRoute } from "../../../utilities/navigation";
import type { SearchOrigin } from "./rails.utils";

const instructorsQuery = graphql(
  `
    query ExploreInstructors_instructorsFeedQuery($input: InstructorsFeedInput!) {
      instructorsFeed(input: $input) {
        instructors { id adminRating approvedTime ...InstructorCard }
      }
    }
  `,
  [InstructorCard.fragments.instructor],
);

type InstructorsProps = {
  /** The sort order and filters of this section. For everything else, the defaults apply. */
  filters: VariablesOf<typeof instructorsQuery>["input"];
  /**
   * Runs after the request, so it can leave fewer than the 25 instructors that were asked for by
   * default.
   */
  shouldShow?: (instructor: InstructorCardInstructor) => boolean;
  isSkipped?: boolean;
  showLocation?: boolean;
  searchOrigin: SearchOrigin;
  title: string;
};

/**
 * The carousel needs the width of a whole step, so the gap is added to the card's width below.
 */
const { gap, height, width } = InstructorCard.DIMENSIONS.card;

export const Instructors = ({
  filters,
  shouldShow = () => true,
  isSkipped,
  showLocation,
  searchOrigin: { lat, long },
  title,
}: InstructorsProps) => {
  const navigation = useNavigation();
  // `filters` is spread last and so overrides the defaults: `{ first: 10 }` asks for 10
  // instructors instead of 25. It can replace the search position in the same way.
  const { feed, ...state } = useRailQuery(instructorsQuery, {
    getFeed: ({ instructorsFeed }) => instructorsFeed,
    input: { excludeLowRating: true, first: 25, isApproved: true, lat, long, ...filters },
    isSkipped,
    nextFetchPolicy: "cache-and-network",
  });
  // A feed that hasn't arrived counts as an empty list, so `shouldShow` runs on real instructors
  // only.
  const instructors = (feed?.instructors ?? []).filter(shouldShow);
  return (
    <AsyncRail
      {...state}
      height={height}
      isEmpty={!instructors.length}
      onPressViewMore={generateGoToRoute({ navigation, routeName: "Instructors" })}
      title={title}
    >
      <Carousel
        data={instructors}
        itemWidth={width + gap}
        renderItem={({ item }) => <InstructorCard {...item} showLocation={showLocation} />}
      />
    </AsyncRail>
  );
};
