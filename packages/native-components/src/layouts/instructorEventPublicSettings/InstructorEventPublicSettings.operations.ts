import { graphql } from "../../graphql";

export const classQuery = graphql(`
  query InstructorEventPublicSettings_class($input: ClassInput!) {
    class(input: $input) { id isVideoPublic }
  }
`);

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
