import { graphql, type ResultOf } from "../../graphql";

const settingsFragment = graphql(`
  fragment ClassSettings on User {
    id
    instructor { id classSettings { id noRefundWindowHours } }
  }
`);

export const userQuery = graphql(
  `
  query ClassSettings_user($input: UserInput!) {
    user(input: $input) { ...ClassSettings }
  }
`,
  [settingsFragment],
);

export const updateClassSettingsMutation = graphql(
  `
  mutation ClassSettings_updateInstructorClassSettings($input: UpdateInstructorClassSettingsInput!) {
    updateInstructorClassSettings(input: $input) { ...ClassSettings }
  }
`,
  [settingsFragment],
);

export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;
