import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { Reducer, UnknownAction } from "@reduxjs/toolkit";

/**
 * Redux state that no screen here uses. Keep it, because code outside this repository uses it. The tables
 * below list the actions that change it. Each function in a table returns the changed fields.
 */

type Changes<State> = Record<string, (payload: never, state: State) => Partial<State>>;

const { LOGOUT } = reduxStore.logout.types;

/** This isn't the action `clearData` of `reduxStore`, which has another type. */
const CLEAR_DATA = "CLEAR_DATA";

const createLegacyReducer =
  <State extends object>(initial: State, resetTypes: string[], changes: Changes<State>): Reducer<State> =>
  (state = initial, { type, payload }: UnknownAction) => {
    if (resetTypes.includes(type)) return initial;
    const change = Object.hasOwn(changes, type) ? changes[type] : undefined;
    return change ? { ...state, ...change(payload as never, state) } : state;
  };

/** Returns a function that copies one field from the payload. */
const copyFromPayload = (field: string) => (payload: Record<string, unknown>) => ({
  [field]: payload[field],
});

/** Returns a function that stores the whole payload in one field. */
const setToPayload = (field: string) => (payload: unknown) => ({ [field]: payload });

const WEEKDAYS = ["SUNDAY", "MONDAY", "TUESDAY", "WEDNESDAY", "THURSDAY", "FRIDAY", "SATURDAY"];

/** A class that takes place every week. `time` has the format "HH:mm". */
type RepeatRule = { day: string; time: string };

/** Sorts the rules in place by weekday and time. The week starts on Sunday. */
const sortRepeatRules = (rules: RepeatRule[]): RepeatRule[] =>
  rules.sort(
    (first, second) =>
      WEEKDAYS.indexOf(first.day) - WEEKDAYS.indexOf(second.day) || first.time.localeCompare(second.time),
  );

type Schedule = { classDetailId: number | null; repeatRules: RepeatRule[]; skillLevel: string };
type WithId = { id?: unknown };
type Groups = { groupList: WithId[]; selectedGroup: WithId };
type BuddyPasses = { sentBuddy: unknown[]; receivedBuddy: WithId[]; remainingBuddy: number | null };
type Invites = { inviteList: unknown[] };

export const legacySlices = {
  createClass: createLegacyReducer({ activityId: null, skillLevel: "ALL_LEVELS" }, [CLEAR_DATA, LOGOUT], {
    CREATE_CLASS_SELECT_ACTIVITY: copyFromPayload("activityId"),
    CREATE_CLASS_SELECT_SKILL_LEVEL: copyFromPayload("skillLevel"),
  }),
  createClassSchedule: createLegacyReducer<Schedule>(
    { classDetailId: null, repeatRules: [], skillLevel: "ALL_LEVELS" },
    [CLEAR_DATA, LOGOUT],
    {
      CREATE_CLASS_SCHEDULE_SELECT_DAY: ({ repeatRule }: { repeatRule: RepeatRule }, { repeatRules }) => ({
        repeatRules: sortRepeatRules([...repeatRules, repeatRule]),
      }),
      CREATE_CLASS_SCHEDULE_UPDATE_RULE: (
        { index, rule }: { index: number; rule: RepeatRule },
        { repeatRules },
      ) => ({
        repeatRules: sortRepeatRules(
          repeatRules.map((current, ruleIndex) => (ruleIndex === index ? rule : current)),
        ),
      }),
      CREATE_CLASS_SCHEDULE_REMOVE_RULE: ({ index }: { index: number }, { repeatRules }) => ({
        repeatRules: repeatRules.filter((_, ruleIndex) => ruleIndex !== index),
      }),
      CREATE_CLASS_SCHEDULE_SELECT_DETAIL: copyFromPayload("classDetailId"),
      CREATE_CLASS_SCHEDULE_SELECT_SKILL_LEVEL: copyFromPayload("skillLevel"),
    },
  ),
  createEvent: createLegacyReducer(
    { activityId: null, date: new Date(), invitees: [], notes: "", place: null },
    [CLEAR_DATA, LOGOUT],
    {
      CREATE_EVENT_SELECT_ACTIVITY: copyFromPayload("activityId"),
      CREATE_EVENT_SELECT_DATE: copyFromPayload("date"),
      CREATE_EVENT_SELECT_LOCATION: copyFromPayload("place"),
      CREATE_EVENT_UPDATE_INVITEES: copyFromPayload("invitees"),
      CREATE_EVENT_UPDATE_NOTES: copyFromPayload("notes"),
    },
  ),
  group: createLegacyReducer({ newGroupPeople: [], newGroupName: "" }, [LOGOUT], {
    GROUP_NEW_NAME: copyFromPayload("newGroupName"),
    GROUP_NEW_SELECT_PEOPLE: ({ people }: { people: never[] }) => ({ newGroupPeople: people }),
  }),
  groups: createLegacyReducer<Groups>({ groupList: [], selectedGroup: {} }, [LOGOUT], {
    set_initial_groups: setToPayload("groupList"),
    select_group: setToPayload("selectedGroup"),
    unselect_group: () => ({ selectedGroup: {} }),
    add_to_group_list: (group: WithId, { groupList }) => ({ groupList: [group, ...groupList] }),
    update_group: (group: WithId, { groupList, selectedGroup }) => ({
      groupList: groupList.map((current) => (current.id === group.id ? group : current)),
      selectedGroup: selectedGroup.id === group.id ? group : selectedGroup,
    }),
    leave_group: ({ id }: WithId, { groupList }) => ({
      groupList: groupList.filter((current) => current.id !== id),
    }),
  }),
  home: createLegacyReducer<BuddyPasses>(
    { sentBuddy: [], receivedBuddy: [], remainingBuddy: null },
    [LOGOUT],
    {
      set_initial_sent_buddy: setToPayload("sentBuddy"),
      set_initial_received_buddy: setToPayload("receivedBuddy"),
      send_buddy_pass: (buddyPass: unknown, { sentBuddy }) => ({ sentBuddy: [...sentBuddy, buddyPass] }),
      redeem_buddy_pass: (id: unknown, { receivedBuddy }) => ({
        receivedBuddy: receivedBuddy.filter((current) => current.id !== id),
      }),
      set_remaining_buddy: setToPayload("remainingBuddy"),
    },
  ),
  invites: createLegacyReducer<Invites>({ inviteList: [] }, [LOGOUT], {
    set_initial_invites: setToPayload("inviteList"),
    add_invite: (invite: unknown, { inviteList }) => ({ inviteList: [invite, ...inviteList] }),
  }),
  profile: createLegacyReducer({ profile: {} }, [LOGOUT], { set_initial_profile: setToPayload("profile") }),
  pricing: createLegacyReducer(
    { paid: false, plan: {}, durez: null, sender: {}, inviteDurez: null, promotion: {} },
    [LOGOUT],
    {
      "pricing/mark_paid_as": setToPayload("paid"),
      "pricing/select_plan": setToPayload("plan"),
      "pricing/set_durez": setToPayload("durez"),
      "pricing/set_sender": setToPayload("sender"),
      "pricing/set_invite_durez": setToPayload("inviteDurez"),
      "pricing/set_promotion": setToPayload("promotion"),
    },
  ),
  shareActivity: createLegacyReducer({ comment: "" }, [], {
    SHARE_ACTIVITY_UPDATE_COMMENT: copyFromPayload("comment"),
  }),
};
