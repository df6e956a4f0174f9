/*
 * Tests the tab bar in two parts. The first renders it with fixed props and checks the tabs, their
 * order, the badge and the selected tab. The second runs the press handler without rendering and
 * compares the ordered list of its effects.
 */
import { configureStore } from "@reduxjs/toolkit";
import { render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { reduxStore } from "../../reduxStore";
import { TabBar } from "./TabBar";
import { generateHandlePress, generateMarkAsSeen } from "./TabBar.utils";

const store = configureStore({ reducer: { user: reduxStore.user.reducer } });

// In the second case, the badge stops at 99 while the accessible name says 150.
test.each([
  [null, false, 0, ["Explore", "Saved", "Activity"]],
  ["CONSUMER", true, 150, ["Feed", "Explore", "Check In", "Saved", "Activity99"]],
  ["INSTRUCTOR", true, 3, ["Home", "Upcoming", "History", "Activity", "Messages"]],
] as const)(
  "shows the right tabs and badges in mode %s with venue access %s",
  async (appMode, hasVenueAccess, notifications, texts) => {
    await render(
      <Provider store={store}>
        <TabBar
          appMode={appMode}
          bottomPadding={16}
          currentRoute="Notifications"
          generateGoToTab={() => () => {}}
          hasVenueAccess={hasVenueAccess}
          onPressCheckin={() => {}}
          unseenCounts={{ messages: 0, notifications }}
        />
      </Provider>,
    );
    const tabs = screen.getAllByRole("tab");
    expect(tabs).toHaveLength(texts.length);
    for (const [index, text] of texts.entries()) expect(tabs[index]).toHaveTextContent(text);
    // `getByRole` throws if several tabs match, so this also checks that no other tab is selected.
    expect(screen.getByRole("tab", { selected: true })).toHaveAccessibleName(
      notifications ? `Activity, ${notifications} new` : "Activity",
    );
  },
);

/**
 * Presses the tab of `routeName` while `currentRoute` is open, with `ids` as the unseen
 * notifications, and returns what happened.
 */
const pressTab = (
  routeName: "Explore" | "Notifications",
  currentRoute: "Explore" | "Notifications",
  ids: number[],
) => {
  // All the fakes write to this one list, so the expectations also cover the order: mark as seen,
  // clear, then navigate.
  const calls: unknown[] = [];
  const markAsSeen = generateMarkAsSeen({
    markNotificationsAsSeen: async ({ input }) => calls.push(input.ids),
    notifications: ids.map((id) => ({ id, seenTime: null })),
  });
  generateHandlePress({
    clearData: () => calls.push("clear"),
    currentRoute,
    markAsSeen,
    navigation: { dispatch: ({ payload }) => calls.push(payload), getState: () => undefined },
    routeName,
  })();
  return calls;
};

test("opening another tab marks the notifications as seen, unless it is the tab with the notifications", () => {
  const getResetState = (name: string) => ({ index: 0, routes: [{ name }] });
  // The navigation is reset to a single route, so there is no screen to go back to.
  expect(pressTab("Explore", "Notifications", [4, 7])).toEqual([[4, 7], "clear", getResetState("Explore")]);
  // Without unseen notifications, no request is sent.
  expect(pressTab("Explore", "Notifications", [])).toEqual(["clear", getResetState("Explore")]);
  expect(pressTab("Notifications", "Explore", [4])).toEqual(["clear", getResetState("Notifications")]);
  // A press on the current tab has no effect at all, even with a notification unseen.
  expect(pressTab("Explore", "Explore", [4])).toEqual([]);
});
