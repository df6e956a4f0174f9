/*
 * Defines the operations for editing a class template. The class query and the mutation share a
 * fragment, so a saved template comes back with the same fields as a loaded one.
 */
import { graphql, type ResultOf } from "../../graphql";

const templateFragment = graphql(`
  fragment UpdateClass on ClassDetail {
    id
    activity { id name }
    description
    equipmentNeeded
    name
    photo
    skillLevel
  }
`);

export const classDetailQuery = graphql(
  `
  query UpdateClass_classDetail($input: ClassDetailInput!) {
    classDetail(input: $input) { ...UpdateClass }
  }
`,
  [templateFragment],
);

/**
 * A newly picked activity is known only by its id, so its name needs a query of its own.
 */
export const activityQuery = graphql(`
  query UpdateClass_activity($input: ActivityInput!) {
    activity(input: $input) { id name }
  }
`);

export const updateClassDetailMutation = graphql(
  `
  mutation UpdateClass_updateClassDetail($input: UpdateClassDetailInput!) {
    updateClassDetail(input: $input) { ...UpdateClass }
  }
`,
  [templateFragment],
);

export type Template = NonNullable<ResultOf<typeof classDetailQuery>["classDetail"]>;
