import { ClassDetailCard } from "../../components/classDetailCard";
import { graphql } from "../../graphql";

export const activityQuery = graphql(`
  query CreateClass_activityQuery($input: ActivityInput!) {
    activity(input: $input) { id name }
  }
`);

export const createClassDetailMutation = graphql(
  `
  mutation CreateClass_createClassDetail($input: CreateClassDetailInput!) {
    createClassDetail(input: $input) { id ...ClassDetailCard }
  }
`,
  [ClassDetailCard.fragments.classDetail],
);

/**
 * The instructor's class templates. If the response to a new template is lost, they show whether it was
 * created.
 */
export const ownTemplatesQuery = graphql(`
  query CreateClass_classDetails { classDetails { id name } }
`);
