/*
 * Holds the member query, the activity list query and the saving mutation for the activity picker.
 * The member query and the mutation spread one shared fragment, so a save returns the same
 * instructor fields that the form reads. A field added to the fragment reaches both.
 */
import { graphql, type ResultOf } from "../../graphql";

const fragments = {
  user: graphql(`
    fragment EditInstructorActivities on User { id instructor { id activities { id name } } }
  `),
};

export const userQuery = graphql(
  `
  query EditInstructorActivities_userQuery($input: UserInput!) {
    user(input: $input) { ...EditInstructorActivities }
  }
`,
  [fragments.user],
);

export const activitiesQuery = graphql(`
  query EditInstructorActivities_activitiesQuery {
    activities { id icon name }
  }
`);

export const updateActivitiesMutation = graphql(
  `
  mutation EditInstructorActivities_updateInstructorActivities($input: UpdateInstructorActivitiesInput!) {
    updateInstructorActivities(input: $input) { ...EditInstructorActivities }
  }
`,
  [fragments.user],
);

export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;
export type Activities = NonNullable<ResultOf<typeof activitiesQuery>["activities"]>;
