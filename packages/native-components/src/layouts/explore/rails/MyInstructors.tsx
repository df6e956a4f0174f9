import { StyleSheet, View } from "react-native";
import { Carousel } from "../../../components/carousel";
import { InstructorCard, type InstructorCardInstructor } from "../../../components/instructorCard";
import { SETTLE_DELAY_MS, useReportSectionState } from "../../../components/lazySections";
import { LoadError } from "../../../components/loadError";
import { Rail, useRailQuery } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useDelayedTrue } from "../../../hooks/useDelayedTrue";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { FollowInstructorsTile } from "./FollowInstructorsTile";
import { sortInstructorsByName } from "./rails.utils";

/** Another file refetches this query by name when the member follows or unfollows an instructor. */
const instructorsQuery = graphql(
  `
    query ExploreMyInstructors_instructorsFeedQuery($input: InstructorsFeedInput!) {
      instructorsFeed(input: $input) {
        instructors { id ...InstructorCard }
      }
    }
  `,
  [InstructorCard.fragments.instructor],
);

const { gap, height, width } = InstructorCard.DIMENSIONS.compact;

const styles = StyleSheet.create({
  failed: { flexDirection: "row", height, paddingHorizontal: SCREEN_PADDING },
});

const renderItem = ({ item }: { item: InstructorCardInstructor }) => (
  <InstructorCard {...item} mode="compact" />
);

type MyInstructorsProps = {
  /**
   * Whether the buddy passes above may still be loading. The instructors then wait a moment, so that both can
   * appear together.
   */
  isWaitingForPasses: boolean;
};

/**
 * Shows the instructors whom the member follows, with a link to the list of all instructors. Guests only see
 * the link.
 */
export const MyInstructors = ({ isWaitingForPasses }: MyInstructorsProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const { feed, hasFailed, isLoading } = useRailQuery(instructorsQuery, {
    getFeed: ({ instructorsFeed }) => instructorsFeed,
    input: { isApproved: true, isFavorite: true },
    isSkipped: authorizedUserId == null,
  });
  // Hides instructors whom the member has just unfollowed. They stay in the data until the next refetch.
  const instructors = (feed?.instructors ?? []).filter(({ isFavorite }) => isFavorite !== false);
  const hasWaited = useDelayedTrue(isWaitingForPasses && !isLoading, SETTLE_DELAY_MS);
  useReportSectionState(isLoading || (isWaitingForPasses && !hasWaited) ? undefined : "filled");
  return (
    <Rail title="My Instructors">
      {hasFailed ? (
        <View style={styles.failed}>
          <FollowInstructorsTile />
          <LoadError isSmall />
        </View>
      ) : (
        <Carousel
          data={sortInstructorsByName(instructors)}
          header={<FollowInstructorsTile />}
          itemWidth={width + gap}
          renderItem={renderItem}
        />
      )}
    </Rail>
  );
};
