import { skipToken, useQuery } from "@apollo/client/react";
import { Follower } from "../../components/audienceRow";
import { graphql, isConfirmedMissing, type ResultOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { type RetainedData, useRetainedData } from "../../hooks/useRetainedData";
import type { Navigation } from "../../utilities/navigation";
import { AudienceSection, PREVIEW_COUNT } from "./section";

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

type Instructor = NonNullable<ResultOf<typeof instructorQuery>["instructor"]>;

/**
 * Returns the signed-in instructor with their latest followers. For a member who isn't an instructor, returns
 * no data, but no error either.
 */
export const useLatestFollowers = (): RetainedData<Instructor> => {
  const id = useAuthorizedUserId();
  const { data, error, loading } = useQuery(
    instructorQuery,
    id == null
      ? skipToken
      : {
          variables: {
            input: { id },
            instructorId: id,
            subscribersInput: { first: PREVIEW_COUNT, orderBy: [{ field: "SUBSCRIBED_TIME" }] },
          },
        },
  );
  const instructor = useRetainedData(data?.instructor, { loading });
  return { ...instructor, hasFailed: instructor.hasFailed && !isConfirmedMissing(error) };
};

type FollowersProps = RetainedData<Instructor> & { navigation: Navigation };

export const Followers = ({ retained: instructor, hasFailed, isLoading, navigation }: FollowersProps) => {
  const total = instructor?.subscribers?.total ?? 0;
  return (
    <AudienceSection
      hasFailed={hasFailed}
      isFirst
      isLoading={isLoading}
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
