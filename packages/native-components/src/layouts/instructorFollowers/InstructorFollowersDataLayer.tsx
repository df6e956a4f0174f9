import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { Follower } from "../../components/audienceRow";
import { generateFetchMore, graphql } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useBackStep } from "../../hooks/useBackStep";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { InstructorFollowers } from "./InstructorFollowers";

const usersQuery = graphql(
  `
  query InstructorFollowers_usersQuery($input: UsersFeedInput!, $instructorId: Int!) {
    usersFeed(input: $input) {
      total
      users { id ...Follower }
    }
  }
`,
  [Follower.fragments.user],
);

const PAGE_SIZE = 50;

/** Everybody who follows the signed-in instructor. */
export const InstructorFollowersDataLayer = ({ navigation }: ScreenProps<"InstructorFollowers">) => {
  const [search, setSearch] = useState("");
  useBackStep(!!search, () => setSearch(""));
  const instructorId = useAuthorizedUserId();
  const input = {
    first: PAGE_SIZE,
    orderBy: [{ field: "SUBSCRIBED_TIME" as const }],
    search,
    subscribedToInstructorId: instructorId,
  };
  const { data, fetchMore, loading } = useQuery(
    usersQuery,
    instructorId == null ? skipToken : { variables: { input, instructorId } },
  );
  const { answer, ...state } = useLastAnswer(data?.usersFeed, { filters: search, loading });
  const followers = answer?.users ?? [];
  const hasMore = followers.length < (answer?.total ?? 0);
  return (
    <InstructorFollowers
      {...state}
      followers={followers}
      hasMore={hasMore}
      navigation={navigation}
      onChangeSearch={setSearch}
      onFetchMore={generateFetchMore({
        array: followers,
        fetchMore,
        hasMore,
        isLoading: loading,
        variables: input,
      })}
      search={search}
    />
  );
};
