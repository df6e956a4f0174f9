import { assets } from "../../assets";
import { MODES, type Mode, type RootState } from "../../reduxStore";
import type { RouteName } from "../../routes";
import { type Navigation, resetTo } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import type { IconName } from "../icon";
import type { PictureSource } from "../picture";

/** The numbers of unseen items, which the tabs show as badges. */
export type UnseenCounts = { readonly messages: number; readonly notifications: number };

export type Tab = {
  readonly label: string;
  readonly routeName: RouteName;
  readonly unseen?: keyof UnseenCounts;
};

type MemberTab = Omit<Tab, "routeName"> & {
  readonly picture: PictureSource;
  /** Undefined for the check-in, which opens on top of the current screen. */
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

/** Whether it is known which tabs to show. On phones, the tabs of members depend on their plan. */
export const canShowTabs = (appMode: Mode | null, hasVenueAccess: boolean | undefined): boolean =>
  appMode === MODES.instructor || isWeb || hasVenueAccess !== undefined;

/** Whether the member has a "Feed" tab, judging by the plan in the store. */
export const selectHasFeedTab = ({ user: { appMode, user } }: RootState): boolean =>
  appMode !== MODES.instructor &&
  getMemberTabs(user?.subscription?.hasVenueAccess ?? false).some(({ routeName }) => routeName === "Feed");

/** Returns the label of a main screen's tab, or undefined for all other screens. */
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
    // If the request fails, the notifications stay unseen, and the next press on a tab sends them again.
    if (notifications.length)
      void markNotificationsAsSeen({ input: { ids: notifications.map(({ id }) => id) } });
  };

/**
 * Returns the press handler of a tab, which opens the tab's screen. On the current tab, a press does nothing.
 */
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
    // Opening the notifications doesn't mark them as seen, because new ones have to stand out on that screen.
    if (routeName !== "Notifications") markAsSeen();
    clearData();
    resetTo({ navigation, routeName });
  };
