/*
 * Builds the query for the profile overview from one fragment. That fragment includes the one of
 * UploadUserPhoto, so the photo component states its own fields and they are fetched in the same
 * request.
 */
import { UploadUserPhoto } from "../../components/uploadUserPhoto";
import { graphql, type ResultOf } from "../../graphql";

const fragments = {
  user: graphql(
    `
      fragment EditUserProfile on User {
        id
        firstname
        lastname
        location { id city state }
        quickPicks { id name }
        ...UploadUserPhoto
      }
    `,
    [UploadUserPhoto.fragments.user],
  ),
};

export const userQuery = graphql(
  `
    query EditUserProfile_userQuery($input: UserInput!) {
      user(input: $input) { ...EditUserProfile }
    }
  `,
  [fragments.user],
);

export type EditedUser = ResultOf<typeof fragments.user>;
