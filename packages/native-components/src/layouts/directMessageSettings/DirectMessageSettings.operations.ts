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

export type Member = ResultOf<typeof fragments.user>;
export type SettingsRecord = NonNullable<NonNullable<Member["instructor"]>["directMessageSettings"]>;
