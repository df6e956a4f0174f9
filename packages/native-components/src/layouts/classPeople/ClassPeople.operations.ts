import { FriendButton } from "../../components/friendButton";
import { graphql, type ResultOf } from "../../graphql";

export const attendeesQuery = graphql(
  `
  query classQuery($input: ClassInput!) {
    class(input: $input) {
      id
      invitees { id firstname lastname photo ...FriendButton }
      scheduledAttendees { id firstname lastname photo ...FriendButton }
    }
  }
`,
  [FriendButton.fragments.user],
);

export const instructorQuery = graphql(`
  query ClassViewers_classQuery($input: ClassInput!) {
    class(input: $input) { id instructor2 { id } }
  }
`);

export const classViewersQuery = graphql(`
  query EventProfileViewers_classViewersFeed($input: ClassViewersFeedInput!) {
    classViewersFeed(input: $input) {
      total
      viewers { id user { id firstname lastname photo } views { id viewedTime } }
    }
  }
`);

type ClassViewersFeed = NonNullable<ResultOf<typeof classViewersQuery>["classViewersFeed"]>;
export type ClassViewer = NonNullable<ClassViewersFeed["viewers"]>[number];
