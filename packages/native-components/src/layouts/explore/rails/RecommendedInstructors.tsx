import { useQuery } from "@apollo/client/react";
import { graphql } from "../../../graphql";
import { Instructors } from "./Instructors";
import type { Standpoint } from "./rails.utils";

const activitiesQuery = graphql(`
  query Explore_activitiesQuery {
    activities { id isQuickPick }
  }
`);

/** Whom the member doesn't follow yet, among those who teach the favourite activities. */
export const RecommendedInstructors = ({ standpoint }: { standpoint: Standpoint }) => {
  const { data, loading } = useQuery(activitiesQuery);
  if (loading && !data) return null;
  const activityIds = (data?.activities ?? []).flatMap(({ id, isQuickPick }) => (isQuickPick ? id : []));
  return (
    <Instructors
      filters={{
        activityIds,
        isFavorite: false,
        orderBy: [{ direction: "DESC", field: "subscribersTotal" }],
      }}
      // Who was followed since stays in the list until it has been asked for again.
      getIsShown={({ isFavorite }) => !isFavorite}
      isSkipped={!activityIds.length}
      standpoint={standpoint}
      title="Recommended Instructors"
    />
  );
};
