import { ScrollView } from "react-native";
import { assets } from "../../assets";
import { Button } from "../../components/button";
import { Feed } from "../../components/feed";
import { FirstAnswer } from "../../components/firstAnswer";
import { FriendButton } from "../../components/friendButton";
import { InfoScreen } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { FavoriteGyms } from "./favoriteGyms";
import { Summary } from "./Summary";
import type { ProfileUser } from "./UserProfile.operations";
import { stylesheets } from "./UserProfile.styles";
import { ActivityLoader, UserProfileLoader } from "./UserProfileLoader";

type PageProps = {
  /** Whether it is known if the member has done anything. */
  activity: { hasFailed: boolean; isLoading: boolean };
  hasEntries: boolean;
  isAuthedUser: boolean;
  user: ProfileUser;
};

const { main } = stylesheets;

const Page = ({ activity, hasEntries, isAuthedUser, user }: PageProps) => {
  const { favoriteGyms, id, isFriend, isPrivate, subscription } = user;
  const summary = <Summary isAuthedUser={isAuthedUser} user={user} />;
  const isHidden = isPrivate && !isFriend && !isAuthedUser;
  if (!isHidden && (hasEntries || favoriteGyms?.length)) {
    return (
      <Feed
        contentContainerStyle={main.pageWithFeed}
        header={
          <>
            {summary}
            {subscription?.hasVenueAccess && (
              <FavoriteGyms favoriteGyms={favoriteGyms} isAuthedUser={isAuthedUser} />
            )}
          </>
        }
        showAddFriends={false}
        userId={id}
      />
    );
  }
  return (
    <ScrollView contentContainerStyle={main.page} showsVerticalScrollIndicator={false}>
      {summary}
      {isHidden ? (
        <InfoScreen
          description="This profile is private. Only friends can see profile details."
          title="Private"
          titleIcon={assets.lock}
        />
      ) : (
        <FirstAnswer {...activity} isSmall placeholder={<ActivityLoader />}>
          <InfoScreen title="No Activity Yet" />
        </FirstAnswer>
      )}
    </ScrollView>
  );
};

type UserProfileProps = Omit<PageProps, "user"> & {
  hasFailed: boolean;
  isLoading: boolean;
  navigation: Navigation;
  /** Absent until it is known. */
  user: ProfileUser | undefined;
};

/** The page of one member. */
export const UserProfile = ({ hasFailed, isLoading, navigation, user, ...page }: UserProfileProps) => (
  <ScreenFrame
    backupRouteName="Explore"
    right={
      page.isAuthedUser ? (
        <Button onPress={generateGoToRoute({ navigation, routeName: "EditUserProfile" })}>
          Edit Profile
        </Button>
      ) : (
        user && <FriendButton addFriendColor="pink" user={user} />
      )
    }
  >
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading} placeholder={<UserProfileLoader />}>
      {user && <Page {...page} user={user} />}
    </FirstAnswer>
  </ScreenFrame>
);
