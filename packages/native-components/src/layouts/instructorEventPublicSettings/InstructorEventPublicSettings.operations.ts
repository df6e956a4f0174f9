import { graphql, type ResultOf } from "../../graphql";

export const classQuery = graphql(`
  query InstructorEventPublicSettings_class($input: ClassInput!) {
    class(input: $input) { id isVideoPublic }
  }
`);

export type VisibleClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

export const markAsPublicMutation = graphql(`
  mutation markClassVideosAsPublic($input: MarkClassVideosAsPublicInput!) {
    markClassVideosAsPublic(input: $input) { id isVideoPublic }
  }
`);

export const markAsPrivateMutation = graphql(`
  mutation markClassVideosAsPrivate($input: MarkClassVideosAsPrivateInput!) {
    markClassVideosAsPrivate(input: $input) { id isVideoPublic }
  }
`);
