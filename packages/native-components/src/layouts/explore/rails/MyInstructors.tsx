import { Carousel } from "../../../components/carousel";
import { InstructorCard, type InstructorCardInstructor } from "../../../components/instructorCard";
import { Rail } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { FollowInstructors } from "./FollowInstructors";
import { sortByName } from "./rails.utils";
import { useRailQuery } from "./useRailQuery";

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

const { gap, width } = InstructorCard.MEASURES.compact;

const renderItem = ({ item }: { item: InstructorCardInstructor }) => <InstructorCard {...item} isCompact />;

/** Those whom the member follows. For a guest, too, it leads to all others. */
export const MyInstructors = () => {
  const authorizedUserId = useAuthorizedUserId();
  const data = useRailQuery(instructorsQuery, {
    input: { isApproved: true, isFavorite: true },
    isSkipped: authorizedUserId == null,
  });
  // One who is no longer followed stays in the list until it has been asked for again.
  const instructors = (data?.instructorsFeed?.instructors ?? []).filter(
    ({ isFavorite }) => isFavorite !== false,
  );
  return (
    <Rail title="My Instructors">
      <Carousel
        data={sortByName(instructors)}
        header={<FollowInstructors />}
        itemWidth={width + gap}
        renderItem={renderItem}
      />
    </Rail>
  );
};
