/*
 * Lays out the profile page inside its frame and decides how much of it the viewer may see. The
 * outer component handles loading, failure and the button at the top right, and renders the page
 * once there is a user. The page then shows either the summary with a privacy notice, or the
 * activity feed with the summary and the favorite venues as its header.
 */
import { ScrollView } from "react-native";
import { assets } from "../../assets";
import { AsyncContent } from "../../components/asyncContent";
import { Button } from "../../components/button";
import { Feed } from "../../components/feed";
import { FriendButton } from "../../components/friendButton";
import { InfoScreen } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { FavoriteGyms } from "./FavoriteGyms";
import { Summary } from "./Summary";
import type { ProfileUser } from "./UserProfile.operations";
import { stylesheets } from "./UserProfile.styles";
import { UserProfileLoader } from "./UserProfileLoader";

type PageProps = { isAuthedUser: boolean; user: ProfileUser };

const { main } = stylesheets;

const Page = ({ isAuthedUser, user }: PageProps) => {
  const { favoriteGyms, id, isFriend, isPrivate, subscription } = user;
  // Created once, because both the private and the full page start with it.
  const summary = <Summary isAuthedUser={isAuthedUser} user={user} />;
  // All three conditions must hold: friends and the members themselves still see a private profile
  // in full.
  if (isPrivate && !isFriend && !isAuthedUser) {
    return (
      <ScrollView contentContainerStyle={main.page} showsVerticalScrollIndicator={false}>
        {summary}
        <InfoScreen
          description="This profile is private. Only friends can see profile details."
          title="Private"
          titleIcon={assets.lock}
        />
      </ScrollView>
    );
  }
  // Favorites fill an otherwise empty page, so the title for an empty feed is left out when there
  // are some. With neither favorites nor entries, that title appears and the favorites section,
  // including its invitation, stays hidden. With entries but no favorites, members see the
  // invitation on their own profile. In each case, the section also requires the venue access of
  // the profile's user.
  const hasFavoriteGyms = !!favoriteGyms?.length;
  return (
    <Feed
      contentContainerStyle={main.pageWithFeed}
      emptyTitle={hasFavoriteGyms ? undefined : "No Activity Yet"}
      header={(hasEntries) => (
        <>
          {summary}
          {subscription?.hasVenueAccess && (hasFavoriteGyms || hasEntries) && (
            <FavoriteGyms favoriteGyms={favoriteGyms} isAuthedUser={isAuthedUser} />
          )}
        </>
      )}
      showAddFriends={false}
      userId={id}
    />
  );
};

type UserProfileProps = {
  hasFailed: boolean;
  isAuthedUser: boolean;
  isLoading: boolean;
  navigation: Navigation;
  /** Undefined until the profile has loaded. */
  user: ProfileUser | undefined;
};

/** A member's profile page. */
export const UserProfile = ({ hasFailed, isAuthedUser, isLoading, navigation, user }: UserProfileProps) => (
  <ScreenFrame
    backupRouteName="Explore"
    right={
      isAuthedUser ? (
        <Button onPress={generateGoToRoute({ navigation, routeName: "EditUserProfile" })}>
          Edit Profile
        </Button>
      ) : (
        user && <FriendButton addFriendColor="pink" user={user} />
      )
    }
  >
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading} placeholder={<UserProfileLoader />}>
      {user && <Page isAuthedUser={isAuthedUser} user={user} />}
    </AsyncContent>
  </ScreenFrame>
);
