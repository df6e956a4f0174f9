import { useApolloClient, useQuery } from "@apollo/client/react";
import { fromServer, useSendMutation } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { askToRepeat } from "../../utilities/lostAnswers";
import { checkinMutation, visitsQuery } from "./Checkin.operations";
import type { ClassChoice, Party } from "./Checkin.types";
import { type Result, sendCheckin } from "./sendCheckin";

/** What shows the visits that are left, or the passes. */
const CONCERNED_QUERIES = ["BuddyPassBanner_userQuery", "VenueProfile_Gym"];

export const useSendCheckin = () => {
  const client = useApolloClient();
  const userId = useAuthorizedUserId();
  const { data, error, loading } = useQuery(visitsQuery);
  const [send] = useSendMutation(checkinMutation);
  return async (request: { classId: ClassChoice; gymId: number; party: Party }): Promise<Result> => {
    const result = await sendCheckin(request, {
      askToRepeat: () =>
        askToRepeat(
          "Your last check in may have worked",
          "Its answer got lost. Checking in again may use another visit.",
          "Check In Again",
        ),
      heldVisits: loading || error ? null : data?.checkinsFeed?.checkins,
      listVisits: async () => {
        const answer = await client.query({
          ...fromServer,
          query: visitsQuery,
        });
        return answer.data?.checkinsFeed?.checkins;
      },
      send,
      userId,
    });
    if (result && !result.error) void client.refetchQueries({ include: CONCERNED_QUERIES });
    return result;
  };
};
