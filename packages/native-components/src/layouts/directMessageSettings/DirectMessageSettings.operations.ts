import { graphql, type ResultOf } from "../../graphql";

const fragments = {
  user: graphql(`
    fragment DirectMessageSettings on User {
      id
      instructor {
        id
        directMessageSettings {
          id
          includeConversations
          includeEveryone
          includeFollowers
          includeInPersonAttendees
          includeLiveStreamAttendees
          includeSubscribers
        }
      }
    }
  `),
};

export const userQuery = graphql(
  `
    query DirectMessageSettings_userQuery($input: UserInput!) {
      user(input: $input) { ...DirectMessageSettings }
    }
  `,
  [fragments.user],
);

export const updateSettingsMutation = graphql(
  `
    mutation DirectMessageSettings_updateInstructorDirectMessageSettings(
      $input: UpdateInstructorDirectMessageSettingsInput!
    ) {
      updateInstructorDirectMessageSettings(input: $input) { ...DirectMessageSettings }
    }
  `,
  [fragments.user],
);

type Instructor = NonNullable<ResultOf<typeof fragments.user>["instructor"]>;
export type SettingsRecord = NonNullable<Instructor["directMessageSettings"]>;
