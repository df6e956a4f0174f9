/*
 * Shows the tab bar in its main states for the gallery, each made from the same props with a few
 * of them replaced. The count of 150 is there to show the badge at its limit of 99.
 */
import { MODES } from "../../reduxStore";
import { TabBar } from "./TabBar";

const bar = {
  appMode: MODES.consumer,
  bottomPadding: 16,
  currentRoute: "Explore",
  generateGoToTab: () => () => {},
  hasVenueAccess: true,
  onPressCheckin: () => {},
  unseenCounts: { messages: 0, notifications: 2 },
} as const;

export const isFullWidth = true;

export const states = {
  guest: <TabBar {...bar} hasVenueAccess={false} unseenCounts={{ messages: 0, notifications: 0 }} />,
  "member with venue access": <TabBar {...bar} />,
  "many notifications": <TabBar {...bar} unseenCounts={{ messages: 0, notifications: 150 }} />,
  instructor: <TabBar {...bar} appMode={MODES.instructor} currentRoute="InstructorDashboard" />,
};
