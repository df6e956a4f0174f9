import { StyleSheet, View } from "react-native";
import { BuddyPassBanner } from "../../components/buddyPassBanner";
import { BuddyPassButton } from "../../components/buddyPassButton";
import { Feed } from "../../components/feed";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { TabBar } from "../../components/tabBar";
import { Tabs } from "../../components/tabs";
import type { ScreenProps } from "../../routes";
import { TABS, type TabName } from "./FeedTab.utils";

type FeedTabProps = Pick<ScreenProps<"Feed">, "navigation"> & {
  /** Whether the member has no plan. A banner then shows how many buddy passes from friends they have. */
  hasNoPlan: boolean;
  onChangeTab: (tab: TabName) => void;
  tab: TabName;
};

// The margin leaves space for the underline of the tabs.
const styles = StyleSheet.create({ list: { flex: 1, marginTop: 6 } });

/** Shows the latest activity of the member's friends or of all members. */
export const FeedTab = ({ hasNoPlan, navigation, onChangeTab, tab }: FeedTabProps) => (
  <ScreenFrame left={<ProfileButton />} right={<BuddyPassButton navigation={navigation} />}>
    {hasNoPlan && <BuddyPassBanner />}
    <Tabs index={tab} onChange={onChangeTab} tabs={TABS} />
    <View style={styles.list}>
      {/* The key gives each tab its own list, which starts at the top. */}
      <Feed key={tab} showFriendsOnly={tab === "friends"} />
    </View>
    <TabBar currentRoute="Feed" />
  </ScreenFrame>
);
