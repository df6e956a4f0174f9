/*
 * Defines the single query behind the profile page. Child components contribute their own
 * fragments, so a field that one of them needs is added there and not here.
 */
import { FriendButton } from "../../components/friendButton";
import { graphql, type ResultOf } from "../../graphql";
import { FavoriteGyms } from "./FavoriteGyms";
import { MutualFriendsBar } from "./MutualFriendsBar";

export const userProfileQuery = graphql(
  `
    query UserProfile_userQuery($input: UserInput!) {
      user(input: $input) {
        id
        firstname
        isFriend
        isPrivate
        lastname
        location { id city state }
        photo
        quickPicks { id name }
        registeredTime
        subscription { id hasVenueAccess }
        totalCheckins
        ...FriendButton
        ...UserProfileFavoriteGyms
        ...UserProfileMutualFriendsBar
      }
    }
  `,
  [FriendButton.fragments.user, FavoriteGyms.fragments.user, MutualFriendsBar.fragments.user],
);

/**
 * Excludes null, so components with this type can rely on a loaded user.
 */
export type ProfileUser = NonNullable<ResultOf<typeof userProfileQuery>["user"]>;
