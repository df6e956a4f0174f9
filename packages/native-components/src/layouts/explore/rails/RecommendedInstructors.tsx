import { useQuery } from "@apollo/client/react";
import { InstructorCard } from "../../../components/instructorCard";
import { AsyncRail } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { Instructors } from "./Instructors";
import type { SearchOrigin } from "./rails.utils";

const activitiesQuery = graphql(`
  query Explore_activitiesQuery {
    activities { id isQuickPick }
  }
`);

const TITLE = "Recommended Instructors";

/** Shows instructors who teach the member's favorite activities, and whom the member doesn't follow yet. */
export const RecommendedInstructors = ({ searchOrigin }: { searchOrigin: SearchOrigin }) => {
  const { data, loading } = useQuery(activitiesQuery);
  const { retained: activities, hasFailed, isLoading } = useRetainedData(data?.activities, { loading });
  if (!activities) {
    const { height } = InstructorCard.DIMENSIONS.card;
    return <AsyncRail hasFailed={hasFailed} height={height} isEmpty isLoading={isLoading} title={TITLE} />;
  }
  const activityIds = activities.flatMap(({ id, isQuickPick }) => (isQuickPick ? id : []));
  return (
    <Instructors
      filters={{
        activityIds,
        isFavorite: false,
        orderBy: [{ direction: "DESC", field: "subscribersTotal" }],
      }}
      // Hides instructors whom the member has just followed. They stay in the data until the next refetch.
      shouldShow={({ isFavorite }) => !isFavorite}
      isSkipped={!activityIds.length}
      searchOrigin={searchOrigin}
      title={TITLE}
    />
  );
};
