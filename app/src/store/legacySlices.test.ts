import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { reducer } from "./reducer";
import { actions } from "./subscriptions";

const { setSubscriptionStatus } = actions;

const initialState = reducer(undefined, { type: "start" });

test("weekly rules stay sorted by weekday, even if one moves to another day", () => {
  const selectDay = (day: string, time: string) => ({
    type: "CREATE_CLASS_SCHEDULE_SELECT_DAY",
    payload: { repeatRule: { day, time } },
  });
  const updateRule = {
    type: "CREATE_CLASS_SCHEDULE_UPDATE_RULE",
    payload: { index: 0, rule: { day: "TUESDAY", time: "06:00" } },
  };
  const actions = [
    selectDay("MONDAY", "09:00"),
    selectDay("SUNDAY", "18:30"),
    selectDay("MONDAY", "07:15"),
    updateRule,
  ];
  const { repeatRules } = actions.reduce(reducer, initialState).createClassSchedule;
  expect(repeatRules.map(({ day, time }) => `${day} ${time}`)).toEqual([
    "MONDAY 07:15",
    "MONDAY 09:00",
    "TUESDAY 06:00",
  ]);
});

test("a sign-out resets all slices except `shareActivity` and `subscriptions`", () => {
  const changedState = [
    { type: "SHARE_ACTIVITY_UPDATE_COMMENT", payload: { comment: "Great class" } },
    setSubscriptionStatus("CONNECTED"),
    { type: "add_invite", payload: { id: 1 } },
    { type: "pricing/mark_paid_as", payload: true },
    reduxStore.explore.actions.openMap(),
    reduxStore.network.actions.setBaseUrl("https://other.test"),
    reduxStore.user.actions.changeTheme("DARK"),
  ].reduce(reducer, initialState);
  expect(changedState.invites.inviteList).toEqual([{ id: 1 }]);
  const { shareActivity, subscriptions, ...otherSlices } = reducer(
    changedState,
    reduxStore.logout.actions.logout(),
  );
  expect({ ...initialState, ...otherSlices }).toEqual(initialState);
  expect(shareActivity).toEqual({ comment: "Great class" });
  expect(subscriptions).toEqual(changedState.subscriptions);
});
