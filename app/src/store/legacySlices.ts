import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { Reducer, UnknownAction } from "@reduxjs/toolkit";

/**
 * The slices of screens that are gone. They remain a part of the state and answer the action types of these tables; each
 * change gives the fields to replace.
 */

type Changes<State> = Record<string, (payload: never, state: State) => Partial<State>>;

const { LOGOUT } = reduxStore.logout.types;

/** Not the library's action `clearData`, whose type is another: that one goes out at every press on a tab. */
const CLEAR_DATA = "CLEAR_DATA";

const createSlice =
  <State extends object>(initial: State, resets: string[], changes: Changes<State>): Reducer<State> =>
  (state = initial, { type, payload }: UnknownAction) => {
    if (resets.includes(type)) return initial;
    const change = Object.hasOwn(changes, type) ? changes[type] : undefined;
    return change ? { ...state, ...change(payload as never, state) } : state;
  };

/** The payload's field of this name replaces the slice's. */
const take = (field: string) => (payload: Record<string, unknown>) => ({ [field]: payload[field] });

/** The payload itself is the field's new value. */
const put = (field: string) => (payload: unknown) => ({ [field]: payload });

const WEEKDAYS = ["SUNDAY", "MONDAY", "TUESDAY", "WEDNESDAY", "THURSDAY", "FRIDAY", "SATURDAY"];

/** One class a week; `time` is "HH:mm". */
type RepeatRule = { day: string; time: string };

/** Orders the rules in place, through the week from Sunday morning on. */
const sortRepeatRules = (rules: RepeatRule[]): RepeatRule[] =>
  rules.sort(
    (one, other) =>
      WEEKDAYS.indexOf(one.day) - WEEKDAYS.indexOf(other.day) || one.time.localeCompare(other.time),
  );

type Schedule = { classDetailId: number | null; repeatRules: RepeatRule[]; skillLevel: string };
type Identified = { id?: unknown };
type Groups = { groupList: Identified[]; selectedGroup: Identified };
type BuddyPasses = { sentBuddy: unknown[]; receivedBuddy: Identified[]; remainingBuddy: number | null };
type Invites = { inviteList: unknown[] };

export const legacySlices = {
  createClass: createSlice({ activityId: null, skillLevel: "ALL_LEVELS" }, [CLEAR_DATA, LOGOUT], {
    CREATE_CLASS_SELECT_ACTIVITY: take("activityId"),
    CREATE_CLASS_SELECT_SKILL_LEVEL: take("skillLevel"),
  }),
  createClassSchedule: createSlice<Schedule>(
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
        repeatRules: sortRepeatRules(repeatRules.map((held, place) => (place === index ? rule : held))),
      }),
      CREATE_CLASS_SCHEDULE_REMOVE_RULE: ({ index }: { index: number }, { repeatRules }) => ({
        repeatRules: repeatRules.filter((_, place) => place !== index),
      }),
      CREATE_CLASS_SCHEDULE_SELECT_DETAIL: take("classDetailId"),
      CREATE_CLASS_SCHEDULE_SELECT_SKILL_LEVEL: take("skillLevel"),
    },
  ),
  createEvent: createSlice(
    { activityId: null, date: new Date(), invitees: [], notes: "", place: null },
    [CLEAR_DATA, LOGOUT],
    {
      CREATE_EVENT_SELECT_ACTIVITY: take("activityId"),
      CREATE_EVENT_SELECT_DATE: take("date"),
      CREATE_EVENT_SELECT_LOCATION: take("place"),
      CREATE_EVENT_UPDATE_INVITEES: take("invitees"),
      CREATE_EVENT_UPDATE_NOTES: take("notes"),
    },
  ),
  group: createSlice({ newGroupPeople: [], newGroupName: "" }, [LOGOUT], {
    GROUP_NEW_NAME: take("newGroupName"),
    GROUP_NEW_SELECT_PEOPLE: ({ people }: { people: never[] }) => ({ newGroupPeople: people }),
  }),
  groups: createSlice<Groups>({ groupList: [], selectedGroup: {} }, [LOGOUT], {
    set_initial_groups: put("groupList"),
    select_group: put("selectedGroup"),
    unselect_group: () => ({ selectedGroup: {} }),
    add_to_group_list: (group: Identified, { groupList }) => ({ groupList: [group, ...groupList] }),
    update_group: (group: Identified, { groupList, selectedGroup }) => ({
      groupList: groupList.map((held) => (held.id === group.id ? group : held)),
      selectedGroup: selectedGroup.id === group.id ? group : selectedGroup,
    }),
    leave_group: ({ id }: Identified, { groupList }) => ({
      groupList: groupList.filter((held) => held.id !== id),
    }),
  }),
  home: createSlice<BuddyPasses>({ sentBuddy: [], receivedBuddy: [], remainingBuddy: null }, [LOGOUT], {
    set_initial_sent_buddy: put("sentBuddy"),
    set_initial_received_buddy: put("receivedBuddy"),
    send_buddy_pass: (buddyPass: unknown, { sentBuddy }) => ({ sentBuddy: [...sentBuddy, buddyPass] }),
    redeem_buddy_pass: (id: unknown, { receivedBuddy }) => ({
      receivedBuddy: receivedBuddy.filter((held) => held.id !== id),
    }),
    set_remaining_buddy: put("remainingBuddy"),
  }),
  invites: createSlice<Invites>({ inviteList: [] }, [LOGOUT], {
    set_initial_invites: put("inviteList"),
    add_invite: (invite: unknown, { inviteList }) => ({ inviteList: [invite, ...inviteList] }),
  }),
  profile: createSlice({ profile: {} }, [LOGOUT], { set_initial_profile: put("profile") }),
  pricing: createSlice(
    { paid: false, plan: {}, durez: null, sender: {}, inviteDurez: null, promotion: {} },
    [LOGOUT],
    {
      "pricing/mark_paid_as": put("paid"),
      "pricing/select_plan": put("plan"),
      "pricing/set_durez": put("durez"),
      "pricing/set_sender": put("sender"),
      "pricing/set_invite_durez": put("inviteDurez"),
      "pricing/set_promotion": put("promotion"),
    },
  ),
  shareActivity: createSlice({ comment: "" }, [], { SHARE_ACTIVITY_UPDATE_COMMENT: take("comment") }),
};
