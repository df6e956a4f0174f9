/*
 * Loads at most eight viewers of a class and shows them with the total and a link to the complete
 * list. One access test controls both the request and the output, so for anyone but the instructor
 * nothing is fetched or drawn.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { graphql, type ResultOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { generateGoToRoute } from "../../utilities/navigation";
import { People } from "./people";

const fragments = {
  class: graphql(`fragment EventProfile_Viewers on Class { id instructor2 { id } }`),
};

export const classViewersQuery = graphql(`
  query EventProfile_classViewersFeedQuery($input: ClassViewersFeedInput!) {
    classViewersFeed(input: $input) {
      total
      viewers { id user { id firstname lastname photo } }
    }
  }
`);

/** Shows the members who have watched the stream. Only the instructor of the class may see them. */
const ViewersDataLayer = ({ id, instructor2 }: ResultOf<typeof fragments.class>) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  // The null check matters: without it, an undefined user id would equal the undefined id of a
  // class that has no instructor.
  const hasAccess = authorizedUserId != null && authorizedUserId === instructor2?.id;
  const { data } = useQuery(
    classViewersQuery,
    hasAccess ? { variables: { input: { classId: id, first: 8 } } } : skipToken,
  );
  const { total, viewers } = data?.classViewersFeed ?? {};
  // A viewer whose user is null is dropped here, so total can be larger than the number of people
  // shown.
  const people = viewers?.flatMap(({ user }) => user ?? []) ?? [];
  if (!hasAccess || !people.length) return null;
  return (
    <People
      linkText="See All Viewers"
      onPressLink={generateGoToRoute({ navigation, params: { id }, routeName: "ClassViewers" })}
      people={people}
      total={total ?? 0}
    />
  );
};

export const Viewers = Object.assign(ViewersDataLayer, { fragments });
