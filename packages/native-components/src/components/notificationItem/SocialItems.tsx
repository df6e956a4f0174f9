import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { useAuthorizedUserId } from "../../hooks/member";
import { goForward } from "../../utilities/navigation";
import { FriendButton } from "../friendButton";
import { Text } from "../text";
import { FriendRequest } from "./FriendRequest";
import { LogoRow } from "./LogoRow";
import type { Frame, ItemProps, Person } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import type { Target } from "./NotificationItem.utils";
import { pictures } from "./pictures";
import { Quote } from "./Quote";
import { Title } from "./Title";

const getProfile = (user: Person | null): Target | undefined =>
  user ? { params: { userId: user.id }, routeName: "UserProfile" } : undefined;

const getFeedPage = (feedItem: { readonly id: number } | null): Target | undefined =>
  feedItem ? { params: { id: feedItem.id }, routeName: "FeedDetails" } : undefined;

export const CommentNotification = ({ payload, ...frame }: ItemProps<"feedItemComment">) => (
  <Title
    {...frame}
    description="left a comment on your activity"
    icon={pictures.comment2}
    target={getFeedPage(payload.feedItem)}
    user={payload.user}
  >
    <Quote text={payload.comment} />
  </Title>
);

export const DirectMessageNotification = ({ payload, ...frame }: ItemProps<"directMessage">) => {
  const { message, sender } = payload;
  return (
    <Title
      {...frame}
      description="sent you a message"
      icon={pictures.messageBlue}
      target={sender ? { params: { userId: sender.id }, routeName: "DirectMessage" } : undefined}
      user={sender}
    >
      <Text size="body2" style={stylesheets.main.quote}>
        {message}
      </Text>
    </Title>
  );
};

export const FavoritedInstructor = ({ payload: { user }, ...frame }: ItemProps<"favoritedInstructor">) => (
  <Title
    {...frame}
    description="started following you"
    icon={pictures.join}
    target={getProfile(user)}
    user={user}
  />
);

/** The request is the same record for both people: whoever sent it is told that it was accepted. */
export const FriendRequestNotification = (props: ItemProps<"friendRequest">) => {
  const authorizedUserId = useAuthorizedUserId();
  const { payload, ...frame } = props;
  if (payload.sender?.id !== authorizedUserId) return <FriendRequest {...props} />;
  return (
    <Title
      {...frame}
      description="accepted your friend request"
      icon={pictures.friend}
      user={payload.recipient}
    />
  );
};

/** A group has no page. */
export const Group = ({ payload: { invitedBy, name }, ...frame }: ItemProps<"group">) => (
  <Title
    {...frame}
    description={`added you to the group\u00a0${name ?? ""}`}
    icon={pictures.groupInvite}
    user={invitedBy}
  />
);

export const HighFiveNotification = ({ payload, ...frame }: ItemProps<"feedItemHighFive">) => (
  <Title
    {...frame}
    description="gave you a high five on your activity"
    icon={pictures.highFive}
    target={getFeedPage(payload.feedItem)}
    user={payload.user}
  />
);

export const RegisteredUser = ({ payload, ...frame }: ItemProps<"registeredUser">) => (
  <Title
    {...frame}
    description="just joined Quorvale"
    icon={pictures.friend}
    prependDescription="Your contact"
    target={getProfile(payload)}
    user={payload}
  >
    <View style={stylesheets.main.buttons}>
      <FriendButton user={payload} />
    </View>
  </Title>
);

export const ReportedFeedItem = (frame: Frame) => (
  <LogoRow
    {...frame}
    description="Your post has been reported and is under review"
    icon={pictures.reportedPost}
  />
);

export const SubscribedInstructor = ({ payload, ...frame }: ItemProps<"subscribedInstructor">) => (
  <Title
    {...frame}
    description="is now subscribed to you"
    icon={pictures.join}
    target={getProfile(payload)}
    user={payload}
  />
);

const VenueName = ({ id, name }: { id: number; name: string | null }) => {
  const navigation = useNavigation();
  return (
    <Text onPress={() => goForward({ navigation, params: { gymId: id }, routeName: "VenueProfile" })}>
      {` ${name ?? "a venue"}`}
    </Text>
  );
};

export const Tag = ({ payload, ...frame }: ItemProps<"taggedInFeedItem">) => {
  const { gym, user = null } = payload.checkin ?? {};
  return (
    <Title
      {...frame}
      description={`tagged you in an activity${gym ? " at" : ""}`}
      descriptionEnd={gym && <VenueName {...gym} />}
      icon={pictures.tag}
      target={getFeedPage(payload)}
      user={user}
    />
  );
};
