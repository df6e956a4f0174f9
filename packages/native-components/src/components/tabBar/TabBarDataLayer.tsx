/*
 * Connects the tab bar to the server, the store and the navigation. Two hooks supply the unseen
 * notifications and the number of unseen messages, and both stay idle while nobody is signed in. A
 * press on a tab passes the login gate before it marks notifications as seen, clears data and
 * resets the navigation. The check-in opens on top of the current screen instead, with its open
 * state kept here.
 */
import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { useNavigation } from "@react-navigation/native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberPlan } from "../../hooks/member";
import { useDelayedTrue } from "../../hooks/useDelayedTrue";
import { useLiveNotifications } from "../../hooks/useLiveNotifications";
import { useLoginGate } from "../../hooks/useLoginGate";
import { type RootState, reduxStore } from "../../reduxStore";
import type { RouteName } from "../../routes";
import { registerLink } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { bottomPadding } from "../../utilities/safeArea";
import { Checkin } from "../checkin";
import { TabBar } from "./TabBar";
import {
  directMessageSentSubscription,
  directMessagesQuery,
  markNotificationsAsSeenMutation,
  newNotificationSubscription,
  notificationsQuery,
} from "./TabBar.operations";
import { generateHandlePress, generateMarkAsSeen } from "./TabBar.utils";

/** How long the tabs may stay hidden while the member's plan loads. The plan decides which tabs there are. */
const TIMEOUT_MS = 3000;

type TabBarDataLayerProps = {
  /** The screen on which the tab bar is shown. */
  currentRoute?: RouteName;
};

/**
 * Returns the notifications themselves and not just their number, because `markAsSeen` needs their
 * ids. The list is empty while signed out or before the feed has loaded.
 */
const useUnseenNotifications = (authorizedUserId: number | null) => {
  const isSignedIn = authorizedUserId != null;
  const { data, observable } = useQuery(
    notificationsQuery,
    isSignedIn ? { variables: { input: {} } } : skipToken,
  );
  useLiveNotifications({ isSignedIn, newNotificationSubscription, observable });
  return data?.notificationsFeed?.notifications?.filter(({ seenTime }) => !seenTime) ?? [];
};

/**
 * Returns the number of unseen messages, which the server counts, or 0 while it isn't known.
 */
const useUnseenMessageCount = (userId: number | null) => {
  const { data, refetch } = useQuery(
    directMessagesQuery,
    userId == null ? skipToken : { variables: { input: { excludeSeen: true } } },
  );
  useSubscription(directMessageSentSubscription, {
    context: { catchUp: refetch },
    // The event holds only the id of a message, which doesn't tell the new total, so the query
    // runs again.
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
  const requireLogin = useLoginGate();
  const insets = useSafeAreaInsets();
  const [isCheckinOpen, checkin] = useIsOpen(false);
  const { hasVenueAccess } = useMemberPlan();
  // Once this is true, `TabBar` gets `false` in place of undefined. `canShowTabs` then returns
  // true, and a member on a phone sees "Explore", "Saved" and "Activity" rather than a hidden row.
  const hasPlanTimedOut = useDelayedTrue(hasVenueAccess === undefined, TIMEOUT_MS);
  const notifications = useUnseenNotifications(authorizedUserId);
  const messages = useUnseenMessageCount(authorizedUserId);
  const [markNotificationsAsSeen] = useSendMutation(markNotificationsAsSeenMutation);
  // Built anew on each render, so a press sends the ids that were unseen at the latest render.
  const markAsSeen = generateMarkAsSeen({ markNotificationsAsSeen, notifications });
  // `TabBar` calls this for each tab with a route as it renders, so the link is registered before
  // any press. The returned handler passes the actual navigation to `requireLogin` as a callback.
  const generateGoToTab = (routeName: RouteName) => {
    registerLink(routeName);
    return () =>
      requireLogin(
        generateHandlePress({
          clearData: () => dispatch(reduxStore.clearData.actions.clearData()),
          currentRoute,
          markAsSeen,
          navigation,
          routeName,
        }),
      );
  };
  // Marks the notifications as seen, as opening another tab does, but neither clears data nor
  // resets the navigation, because the current screen stays open underneath.
  const onPressCheckin = () => {
    markAsSeen();
    checkin.setOpen();
  };
  return (
    <>
      <TabBar
        appMode={appMode}
        bottomPadding={bottomPadding({ insets })}
        currentRoute={currentRoute}
        generateGoToTab={generateGoToTab}
        // If the plan takes too long to load, only the tabs that every member has are shown.
        hasVenueAccess={hasPlanTimedOut ? false : hasVenueAccess}
        onPressCheckin={onPressCheckin}
        unseenCounts={{ messages, notifications: notifications.length }}
      />
      {/* The web site has no "Check In" tab. */}
      {!isWeb && <Checkin isOpen={isCheckinOpen} onClose={checkin.setClosed} />}
    </>
  );
};
