import { assets } from "../../assets";
import { MODES, type Mode, type RootState } from "../../reduxStore";
import type { RouteName } from "../../routes";
import { generateReset, type Navigation } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import type { IconName } from "../icon";
import type { PictureSource } from "../picture";

/** What waits to be seen behind the tabs. */
export type UnseenCounts = { readonly messages: number; readonly notifications: number };

export type Tab = {
  readonly label: string;
  readonly routeName: RouteName;
  readonly unseen?: keyof UnseenCounts;
};

type MemberTab = Omit<Tab, "routeName"> & {
  readonly picture: PictureSource;
  /** The check-in has none: it opens over the screen. */
  readonly routeName?: RouteName;
  readonly needsVenueAccess?: boolean;
};

export const INSTRUCTOR_TABS: readonly (Tab & { readonly icon: IconName })[] = [
  { icon: "barGraph", label: "Home", routeName: "InstructorDashboard" },
  { icon: "calendar", label: "Upcoming", routeName: "InstructorSchedule" },
  { icon: "history", label: "History", routeName: "InstructorMyVideos" },
  { icon: "bell", label: "Activity", routeName: "Notifications", unseen: "notifications" },
  { icon: "messageOutlined", label: "Messages", routeName: "DirectMessages", unseen: "messages" },
];

const MEMBER_TABS: readonly MemberTab[] = [
  { label: "Feed", needsVenueAccess: true, picture: assets.feed, routeName: "Feed" },
  { label: "Explore", picture: assets.explore, routeName: "Explore" },
  { label: "Check In", needsVenueAccess: true, picture: assets.checkin },
  { label: "Saved", picture: assets.playlist, routeName: "MySchedule" },
  { label: "Activity", picture: assets.notifications, routeName: "Notifications", unseen: "notifications" },
];

export const getMemberTabs = (hasVenueAccess: boolean): readonly MemberTab[] =>
  MEMBER_TABS.filter(({ needsVenueAccess }) => !needsVenueAccess || (hasVenueAccess && !isWeb));

/** Whether each tab has its place, where it stays. Those of members depend on their plan. */
export const canShowTabs = (appMode: Mode | null, hasVenueAccess: boolean | undefined): boolean =>
  appMode === MODES.instructor || isWeb || hasVenueAccess !== undefined;

/** Whether the member finds the feed among the tabs, as far as the app knows of their plan. */
export const selectHasFeedTab = ({ user: { appMode, user } }: RootState): boolean =>
  appMode !== MODES.instructor &&
  getMemberTabs(user?.subscription?.hasVenueAccess ?? false).some(({ routeName }) => routeName === "Feed");

/** What a main screen is called among the tabs; none for other screens. */
export const findTabLabel = (name: RouteName): string | undefined =>
  [...INSTRUCTOR_TABS, ...MEMBER_TABS].find(({ routeName }) => routeName === name)?.label;

type Notification = { readonly id: number; readonly seenTime: number | null };

export const generateMarkAsSeen =
  ({
    markNotificationsAsSeen,
    notifications,
  }: {
    markNotificationsAsSeen: (variables: { input: { ids: number[] } }) => Promise<unknown>;
    notifications: readonly Notification[];
  }) =>
  (): void => {
    // When it fails they stay unseen, and the next press sends them again.
    if (notifications.length)
      void markNotificationsAsSeen({ input: { ids: notifications.map(({ id }) => id) } });
  };

/** Leads from one main screen to another. On the screen that it leads to, a press does nothing. */
export const generateHandlePress =
  ({
    clearData,
    currentRoute,
    markAsSeen,
    navigation,
    routeName,
  }: {
    clearData: () => void;
    currentRoute: RouteName;
    markAsSeen: () => void;
    navigation: Navigation;
    routeName: RouteName;
  }) =>
  (): void => {
    if (routeName === currentRoute) return;
    // Whoever goes to see the notifications still wants to tell the new ones from the others.
    if (routeName !== "Notifications") markAsSeen();
    clearData();
    generateReset({ navigation, routeName })();
  };
