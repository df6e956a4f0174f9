import { useState } from "react";
import { Follower } from "../../components/audienceRow";
import { graphql } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useBackHandler } from "../../hooks/useBackHandler";
import { usePagedFeed } from "../../hooks/usePagedFeed";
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

/** All followers of the signed-in instructor. */
export const InstructorFollowersDataLayer = ({ navigation }: ScreenProps<"InstructorFollowers">) => {
  const [search, setSearch] = useState("");
  useBackHandler(!!search, () => setSearch(""));
  const instructorId = useAuthorizedUserId();
  const feed = usePagedFeed(usersQuery, {
    filters: search,
    getFeed: ({ usersFeed }) => usersFeed,
    getRows: ({ users }) => users,
    variables:
      instructorId === null
        ? null
        : {
            input: {
              orderBy: [{ field: "SUBSCRIBED_TIME" }],
              search,
              subscribedToInstructorId: instructorId,
            },
            instructorId,
          },
  });
  return <InstructorFollowers {...feed} navigation={navigation} onChangeSearch={setSearch} search={search} />;
};
