import { useQuery } from "@apollo/client/react";
import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { graphql } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import type { RouteParams } from "../../routes";
import { ActivityFilter } from "./ActivityFilter";
import { getShownActivities } from "./ActivityFilter.utils";

const activitiesQuery = graphql(`
  query ActivityFilter_activitiesQuery {
    activities { id icon isQuickPick name }
  }
`);

/**
 * Lets the user filter the list on this screen by activity. The selected activity is stored in the route
 * parameters.
 */
export const ActivityFilterDataLayer = ({ showAdd = true }: { showAdd?: boolean }) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events" | "Instructors" | "Venues">>();
  const { data } = useQuery(activitiesQuery);
  return (
    <ActivityFilter
      navigation={navigation}
      quickPicks={getShownActivities({
        activities: data?.activities,
        activityId: params?.activityId,
        authorizedUserId,
      })}
      selectedQuickPickName={params?.activity}
      showAdd={showAdd && authorizedUserId != null}
    />
  );
};
