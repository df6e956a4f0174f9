import { skipToken, useQuery } from "@apollo/client/react";
import { Follower } from "../../components/audienceRow";
import { graphql } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { Navigation } from "../../utilities/navigation";
import { AudienceSection, SHOWN } from "./section";

export const instructorQuery = graphql(
  `
  query InstructorDashboard_Followers_instructorQuery(
    $input: InstructorInput!
    $instructorId: Int!
    $subscribersInput: UsersFeedInput!
  ) {
    instructor(input: $input) {
      id
      subscribers(input: $subscribersInput) { total users { id ...Follower } }
      user { id firstname }
    }
  }
`,
  [Follower.fragments.user],
);

/** Who began to follow the signed-in instructor last. */
export const Followers = ({ navigation }: { navigation: Navigation }) => {
  const id = useAuthorizedUserId();
  const { data, loading } = useQuery(
    instructorQuery,
    id == null
      ? skipToken
      : {
          variables: {
            input: { id },
            instructorId: id,
            subscribersInput: { first: SHOWN, orderBy: [{ field: "SUBSCRIBED_TIME" }] },
          },
        },
  );
  const { answer: instructor, ...state } = useLastAnswer(data?.instructor, { loading });
  const total = instructor?.subscribers?.total ?? 0;
  return (
    <AudienceSection
      hasFailed={state.hasFailed}
      isFirst
      isLoading={state.isLoading}
      name="Followers"
      navigation={navigation}
      subtitle={instructor && "Here are the people who most recently followed you:"}
      title={instructor ? `Hello, ${instructor.user?.firstname ?? ""}` : "Followers"}
      total={total}
    >
      {instructor?.subscribers?.users?.map((follower, index) => (
        <Follower {...follower} hasMore={index + 1 < total} key={follower.id} navigation={navigation} />
      ))}
    </AudienceSection>
  );
};
