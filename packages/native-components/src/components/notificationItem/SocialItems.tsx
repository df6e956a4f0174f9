import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { useAuthorizedUserId } from "../../hooks/member";
import { generateGoToRoute } from "../../utilities/navigation";
import { FriendButton } from "../friendButton";
import { Text } from "../text";
import { FriendRequest } from "./FriendRequest";
import { LogoRow } from "./LogoRow";
import type { ItemProps, NotificationBaseProps, Person } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import type { NavigationTarget } from "./NotificationItem.utils";
import { pictures } from "./pictures";
import { Quote } from "./Quote";
import { Title } from "./Title";

const getProfileTarget = (user: Person | null): NavigationTarget | undefined =>
  user ? { params: { userId: user.id }, routeName: "UserProfile" } : undefined;

const getFeedItemTarget = (feedItem: { readonly id: number } | null): NavigationTarget | undefined =>
  feedItem ? { params: { id: feedItem.id }, routeName: "FeedDetails" } : undefined;

export const CommentNotification = ({ payload, ...baseProps }: ItemProps<"feedItemComment">) => (
  <Title
    {...baseProps}
    description="left a comment on your activity"
    icon={pictures.comment2}
    target={getFeedItemTarget(payload.feedItem)}
    user={payload.user}
  >
    <Quote text={payload.comment} />
  </Title>
);

export const DirectMessageNotification = ({ payload, ...baseProps }: ItemProps<"directMessage">) => {
  const { message, sender } = payload;
  return (
    <Title
      {...baseProps}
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

export const FavoritedInstructor = ({
  payload: { user },
  ...baseProps
}: ItemProps<"favoritedInstructor">) => (
  <Title
    {...baseProps}
    description="started following you"
    icon={pictures.join}
    target={getProfileTarget(user)}
    user={user}
  />
);

/**
 * Both the sender and the recipient get a notification about a friend request. The sender's notification says
 * that the request was accepted.
 */
export const FriendRequestNotification = (props: ItemProps<"friendRequest">) => {
  const authorizedUserId = useAuthorizedUserId();
  const { payload, ...baseProps } = props;
  if (payload.sender?.id !== authorizedUserId) return <FriendRequest {...props} />;
  return (
    <Title
      {...baseProps}
      description="accepted your friend request"
      icon={pictures.friend}
      user={payload.recipient}
    />
  );
};

/** Groups have no page, so a press on this row opens nothing. */
export const Group = ({ payload: { invitedBy, name }, ...baseProps }: ItemProps<"group">) => (
  <Title
    {...baseProps}
    description={`added you to the group\u00a0${name ?? ""}`}
    icon={pictures.groupInvite}
    user={invitedBy}
  />
);

export const HighFiveNotification = ({ payload, ...baseProps }: ItemProps<"feedItemHighFive">) => (
  <Title
    {...baseProps}
    description="gave you a high five on your activity"
    icon={pictures.highFive}
    target={getFeedItemTarget(payload.feedItem)}
    user={payload.user}
  />
);

export const RegisteredUser = ({ payload, ...baseProps }: ItemProps<"registeredUser">) => (
  <Title
    {...baseProps}
    description="just joined Quorvale"
    icon={pictures.friend}
    prependDescription="Your contact"
    target={getProfileTarget(payload)}
    user={payload}
  >
    <View style={stylesheets.main.buttons}>
      <FriendButton user={payload} />
    </View>
  </Title>
);

export const ReportedFeedItem = (baseProps: NotificationBaseProps) => (
  <LogoRow
    {...baseProps}
    description="Your post has been reported and is under review"
    icon={pictures.reportedPost}
  />
);

export const SubscribedInstructor = ({ payload, ...baseProps }: ItemProps<"subscribedInstructor">) => (
  <Title
    {...baseProps}
    description="is now subscribed to you"
    icon={pictures.join}
    target={getProfileTarget(payload)}
    user={payload}
  />
);

const VenueName = ({ id, name }: { id: number; name: string | null }) => {
  const navigation = useNavigation();
  return (
    <Text onPress={generateGoToRoute({ navigation, params: { gymId: id }, routeName: "VenueProfile" })}>
      {name ?? "a venue"}
    </Text>
  );
};

export const Tag = ({ payload, ...baseProps }: ItemProps<"taggedInFeedItem">) => {
  const { gym, user = null } = payload.checkin ?? {};
  return (
    <Title
      {...baseProps}
      description={`tagged you in an activity${gym ? " at" : ""}`}
      descriptionEnd={gym && <VenueName {...gym} />}
      icon={pictures.tag}
      target={getFeedItemTarget(payload)}
      user={user}
    />
  );
};
