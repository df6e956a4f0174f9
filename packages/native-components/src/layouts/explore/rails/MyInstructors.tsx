import { StyleSheet, View } from "react-native";
import { Carousel } from "../../../components/carousel";
import { InstructorCard, type InstructorCardInstructor } from "../../../components/instructorCard";
import { SETTLE_DELAY, useReportSectionState } from "../../../components/lazySections";
import { LoadError } from "../../../components/loadError";
import { Rail, useRailQuery } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useDelayedTrue } from "../../../hooks/useDelayedTrue";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { FollowInstructorsTile } from "./FollowInstructorsTile";
import { sortByName } from "./rails.utils";

/** Whoever follows or unfollows somebody asks for this one again, by its name. */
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
  /** Whether something may still come above them. They wait for it a moment. */
  isWaitingForPasses: boolean;
};

/** Those whom the member follows. For a guest, too, it leads to all others. */
export const MyInstructors = ({ isWaitingForPasses }: MyInstructorsProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const { feed, hasFailed, isLoading } = useRailQuery(instructorsQuery, {
    getFeed: ({ instructorsFeed }) => instructorsFeed,
    input: { isApproved: true, isFavorite: true },
    isSkipped: authorizedUserId == null,
  });
  // One who is no longer followed stays in the list until it has been asked for again.
  const instructors = (feed?.instructors ?? []).filter(({ isFavorite }) => isFavorite !== false);
  const hasWaited = useDelayedTrue(isWaitingForPasses && !isLoading, SETTLE_DELAY);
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
          data={sortByName(instructors)}
          header={<FollowInstructorsTile />}
          itemWidth={width + gap}
          renderItem={renderItem}
        />
      )}
    </Rail>
  );
};
