import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { type RootState, reduxStore } from "../../reduxStore";
import type { GetGeoLocation, RouteName } from "../../routes";
import { generateCheckAuthentication } from "../../utilities/navigation";
import { bottomPadding } from "../../utilities/safeArea";
import { TabBar } from "./TabBar";
import {
  directMessageSentSubscription,
  directMessagesQuery,
  markNotificationsAsSeenMutation,
  newNotificationSubscription,
  notificationsQuery,
  removeNotificationSubscription,
  userQuery,
} from "./TabBar.operations";
import { generateHandlePress, generateMarkAsSeen, updateNotifications } from "./TabBar.utils";

type TabBarDataLayerProps = {
  /** The screen that shows the bar. */
  currentRoute?: RouteName;
  /** For the check-in of members. */
  getGeoLocation?: GetGeoLocation;
};

const useNotifications = (authorizedUserId: number | null) => {
  const isSignedIn = authorizedUserId != null;
  const { data, subscribeToMore } = useQuery(
    notificationsQuery,
    isSignedIn ? { variables: { input: {} } } : skipToken,
  );
  useEffect(() => {
    if (!isSignedIn) return;
    const stops = [newNotificationSubscription, removeNotificationSubscription].map((document) =>
      subscribeToMore({
        document,
        updateQuery: (_, { complete, previousData, subscriptionData }) =>
          complete ? updateNotifications(previousData, subscriptionData.data) : undefined,
      }),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, [isSignedIn, subscribeToMore]);
  return data?.notificationsFeed?.notifications?.filter(({ seenTime }) => !seenTime) ?? [];
};

const useMessagesCount = (userId: number | null) => {
  const { data, refetch } = useQuery(
    directMessagesQuery,
    userId == null ? skipToken : { variables: { input: { excludeSeen: true } } },
  );
  useSubscription(directMessageSentSubscription, {
    onData: () => refetch(),
    skip: userId == null,
    variables: { input: { userId } },
  });
  return data?.directMessagesFeed?.total ?? 0;
};

export const TabBarDataLayer = ({ currentRoute = "Explore" }: TabBarDataLayerProps) => {
  const appMode = useSelector(({ user }: RootState) => user.appMode);
  const authorizedUserId = useAuthorizedUserId();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const insets = useSafeAreaInsets();
  const { data } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const notifications = useNotifications(authorizedUserId);
  const messages = useMessagesCount(authorizedUserId);
  const [markNotificationsAsSeen] = useSendMutation(markNotificationsAsSeenMutation);
  const markAsSeen = generateMarkAsSeen({ markNotificationsAsSeen, notifications });
  const generateGoToTab = (routeName: RouteName) =>
    generateCheckAuthentication({
      authorizedUserId,
      callback: generateHandlePress({
        clearData: () => dispatch(reduxStore.clearData.actions.clearData()),
        currentRoute,
        markAsSeen,
        navigation,
        routeName,
      }),
      navigation,
      route,
    });
  return (
    <TabBar
      appMode={appMode}
      bottomPadding={bottomPadding({ insets })}
      currentRoute={currentRoute}
      generateGoToTab={generateGoToTab}
      hasVenueAccess={data?.user?.subscription?.hasVenueAccess ?? false}
      onPressCheckin={markAsSeen}
      unseenCounts={{ messages, notifications: notifications.length }}
    />
  );
};
