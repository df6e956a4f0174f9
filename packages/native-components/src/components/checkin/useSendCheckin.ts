import { useApolloClient, useQuery } from "@apollo/client/react";
import { useSendMutation, useServerQuery } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { checkinMutation, visitsQuery } from "./Checkin.operations";
import type { ClassChoice, Party } from "./Checkin.types";
import { type CheckinResult, sendCheckin } from "./sendCheckin";

/** Queries to refetch after a check-in, because they contain the remaining visits or buddy passes. */
const AFFECTED_QUERIES = ["BuddyPassBanner_userQuery", "VenueProfile_Gym"];

export const useSendCheckin = () => {
  const queryServer = useServerQuery();
  const client = useApolloClient();
  const userId = useAuthorizedUserId();
  const { data, error, loading } = useQuery(visitsQuery);
  const [send] = useSendMutation(checkinMutation);
  return async (request: { classId: ClassChoice; gymId: number; party: Party }): Promise<CheckinResult> => {
    const result = await sendCheckin(request, {
      cachedVisits: loading || error ? null : data?.checkinsFeed?.checkins,
      fetchVisits: async () => (await queryServer(visitsQuery, {}))?.checkinsFeed?.checkins,
      send,
      userId,
    });
    if (result && !result.error) void client.refetchQueries({ include: AFFECTED_QUERIES });
    return result;
  };
};
