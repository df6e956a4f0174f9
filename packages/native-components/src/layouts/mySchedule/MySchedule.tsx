import { useState } from "react";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { TabBar } from "../../components/tabBar";
import { Tabs } from "../../components/tabs";
import type { ScreenProps } from "../../routes";
import { TABS, type TabName } from "./MySchedule.utils";
import { SavedClasses } from "./SavedClasses";
import { ScheduledClasses } from "./scheduledClasses";
import { ViewedClasses } from "./ViewedClasses";

const TAB_LISTS = {
  HISTORY: ViewedClasses,
  SAVED: SavedClasses,
  SCHEDULED: ScheduledClasses,
};

/** The classes that the member has booked, saved and watched. */
export const MySchedule = ({ navigation }: ScreenProps<"MySchedule">) => {
  const [tab, setTab] = useState<TabName>("SCHEDULED");
  // Only the selected list is rendered, so that the others don't send their queries.
  const List = TAB_LISTS[tab];
  return (
    <ScreenFrame left={<ProfileButton />} title="Saved">
      <Tabs index={tab} onChange={setTab} tabs={TABS} />
      <List navigation={navigation} />
      <TabBar currentRoute="MySchedule" />
    </ScreenFrame>
  );
};
