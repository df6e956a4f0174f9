/*
 * Draws the row of tabs from the data and handlers it is given. The mode picks the instructor's or
 * the member's list, and `getTabProps` turns each entry with a route into the props of a tab. An
 * entry without a route becomes the check-in tab. While the tabs aren't known, the row is laid out
 * but hidden.
 */
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { MODES, type Mode } from "../../reduxStore";
import type { RouteName } from "../../routes";
import { CheckinTab } from "./CheckinTab";
import { InstructorTab } from "./InstructorTab";
import { MemberTab } from "./MemberTab";
import { stylesheets } from "./TabBar.styles";
import { canShowTabs, getMemberTabs, INSTRUCTOR_TABS, type Tab, type UnseenCounts } from "./TabBar.utils";

type TabBarProps = {
  /**
   * Null gives the member's tabs, as only the instructor mode has its own list.
   */
  appMode: Mode | null;
  bottomPadding: number;
  currentRoute: RouteName;
  /** Returns the press handler of a tab. */
  generateGoToTab: (routeName: RouteName) => () => void;
  /**
   * Undefined while the member's plan loads for the first time. The tabs are hidden until then, so that they
   * don't move under the user's finger.
   */
  hasVenueAccess: boolean | undefined;
  onPressCheckin: () => void;
  unseenCounts: UnseenCounts;
};

export const TabBar = ({
  appMode,
  bottomPadding,
  currentRoute,
  generateGoToTab,
  hasVenueAccess,
  onPressCheckin,
  unseenCounts,
}: TabBarProps) => {
  const themed = useThemeStyles(stylesheets);
  // Calls `generateGoToTab` during rendering, not on the press. With the current route
  // "Notifications" and 3 unseen notifications, "Activity" gets `isCurrent: true` and a count of
  // 3, while "Saved" gets false and 0.
  const getTabProps = ({ label, routeName, unseen }: Tab) => ({
    isCurrent: routeName === currentRoute,
    label,
    onPress: generateGoToTab(routeName),
    unseenCount: unseen ? unseenCounts[unseen] : 0,
  });
  // While this is false, the list below is built as if there were no venue access, so the hidden
  // row holds "Explore", "Saved" and "Activity".
  const areTabsKnown = canShowTabs(appMode, hasVenueAccess);
  return (
    <View style={themed("container")}>
      <View
        aria-hidden={!areTabsKnown}
        role="tablist"
        style={[
          stylesheets.main.row,
          { paddingBottom: bottomPadding },
          !areTabsKnown && stylesheets.main.rowHidden,
        ]}
      >
        {appMode === MODES.instructor
          ? INSTRUCTOR_TABS.map(({ icon, ...tab }) => (
              <InstructorTab icon={icon} key={tab.label} {...getTabProps(tab)} />
            ))
          : getMemberTabs(hasVenueAccess ?? false).map(({ picture, routeName, ...tab }) =>
              routeName ? (
                <MemberTab key={tab.label} picture={picture} {...getTabProps({ ...tab, routeName })} />
              ) : (
                <CheckinTab key={tab.label} label={tab.label} onPress={onPressCheckin} picture={picture} />
              ),
            )}
      </View>
    </View>
  );
};
