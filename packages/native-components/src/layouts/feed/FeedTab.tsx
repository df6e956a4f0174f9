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
  /** A friend's buddy pass lets the member in all the same. */
  hasNoPlan: boolean;
  onChangeTab: (tab: TabName) => void;
  tab: TabName;
};

// The tabs' underline hangs out below them.
const styles = StyleSheet.create({ list: { flex: 1, marginTop: 6 } });

/** What the member's friends did, or everybody. */
export const FeedTab = ({ hasNoPlan, navigation, onChangeTab, tab }: FeedTabProps) => (
  <ScreenFrame left={<ProfileButton />} right={<BuddyPassButton navigation={navigation} />}>
    {hasNoPlan && <BuddyPassBanner />}
    <Tabs index={tab} onChange={onChangeTab} tabs={TABS} />
    <View style={styles.list}>
      {/* Each tab begins at its top. */}
      <Feed key={tab} showFriendsOnly={tab === "friends"} />
    </View>
    <TabBar currentRoute="Feed" />
  </ScreenFrame>
);
