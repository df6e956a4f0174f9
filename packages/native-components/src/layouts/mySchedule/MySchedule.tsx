import { useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Header } from "../../components/header";
import { ProfileButton } from "../../components/profileButton";
import { TabBar } from "../../components/tabBar";
import { Tabs } from "../../components/tabs";
import { withTheme } from "../../hooks/withTheme";
import type { ScreenProps } from "../../routes";
import { topPadding } from "../../utilities/safeArea";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./MySchedule.styles";
import { TABS, type TabName } from "./MySchedule.utils";
import { SavedClassesDataLayer } from "./SavedClassesDataLayer";
import { ScheduledClassesDataLayer } from "./ScheduledClassesDataLayer";
import { ViewedClassesDataLayer } from "./ViewedClassesDataLayer";

const LISTS = {
  HISTORY: ViewedClassesDataLayer,
  SAVED: SavedClassesDataLayer,
  SCHEDULED: ScheduledClassesDataLayer,
};

type MyScheduleProps = ScreenProps<"MySchedule"> & { theme?: Theme };

const MyScheduleView = ({ getGeoLocation, navigation, theme }: MyScheduleProps) => {
  const insets = useSafeAreaInsets();
  const [tab, setTab] = useState<TabName>("SCHEDULED");
  // Only the list that is shown asks the server.
  const List = LISTS[tab];
  return (
    <View
      style={getThemeStyles({
        styleKeys: "screen",
        stylesheets,
        theme,
        custom: { paddingTop: topPadding({ insets }) },
      })}
    >
      <Header
        backgroundColor={getThemeColor({ key: "header", theme })}
        left={<ProfileButton />}
        title="Saved"
      />
      <Tabs index={tab} onChange={setTab} tabs={TABS} />
      <List getGeoLocation={getGeoLocation} navigation={navigation} />
      <TabBar currentRoute="MySchedule" getGeoLocation={getGeoLocation} />
    </View>
  );
};

/** The member's schedule: what is booked, saved and watched. */
export const MySchedule = withTheme(MyScheduleView);
