import type { Visit } from "./Checkin.fragments";
import { MEMBER_ALONE, type Party } from "./Checkin.types";
import { getDecision } from "./checkAccount/CheckAccount.utils";
import { getShownChoice } from "./selectClass/SelectClass.utils";
import { type Result, sendCheckin } from "./sendCheckin";

const GYM_ID = 7;

const createVisit = (id: number, gymId = GYM_ID): Visit => ({
  class: null,
  enteredTime: 0,
  gym: { id: gymId, name: "Harbour Yoga" },
  id,
  user: null,
});

const ada = { firstname: "Ada", id: 3, lastname: "Marsh", photo: null };
const noAnswer = new Error("Network request failed");
const refusal = new Error("GraphQL error: No remaining visits for this location");

let members = 0;

/**
 * A venue's door with its first member, the server's list of visits behind it, and what becomes of each check-in that is
 * sent. From one press to the next only the phone's storage stays, as when the app was restarted.
 */
const createDoor = (outcomes: (Visit | Error)[]) => {
  const userId = ++members;
  const door = {
    askToRepeat: jest.fn(async () => false),
    sent: 0,
    visits: [createVisit(1)] as Visit[] | null,
    press: (party: Party): Promise<Result> =>
      sendCheckin(
        { classId: "DROP_IN", gymId: GYM_ID, party },
        {
          askToRepeat: door.askToRepeat,
          heldVisits: [createVisit(1)],
          listVisits: async () => door.visits,
          send: async () => {
            const outcome = outcomes[door.sent++] ?? noAnswer;
            return outcome instanceof Error ? { error: outcome } : { record: outcome };
          },
          userId,
        },
      ),
  };
  return door;
};

test("a visit whose answer was lost is found again, with those who came along, and not sent twice", async () => {
  const door = createDoor([noAnswer]);
  door.visits = null;
  const group = { dependents: [ada], onlyDependents: false };
  expect(await door.press(group)).toEqual({ error: noAnswer });
  expect(await door.press(group)).toEqual({ error: expect.any(Error) });
  door.visits = [createVisit(9, 8), createVisit(1), createVisit(2)];
  expect(await door.press(MEMBER_ALONE)).toEqual({ dependents: [ada], visit: createVisit(2) });
  expect(door.sent).toBe(1);
});

test("yesterday's visit doesn't pass for today's", async () => {
  const door = createDoor([noAnswer, createVisit(3)]);
  door.visits = null;
  await door.press(MEMBER_ALONE);
  door.visits = [createVisit(1), createVisit(2)];
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + 24 * 3_600_000);
  expect(await door.press(MEMBER_ALONE)).toEqual({ dependents: [], visit: createVisit(3) });
});

test("what never reached the server, or was refused, can be sent again", async () => {
  const door = createDoor([noAnswer, refusal, createVisit(2)]);
  expect(await door.press(MEMBER_ALONE)).toEqual({ error: noAnswer });
  expect(await door.press(MEMBER_ALONE)).toEqual({ error: refusal });
  expect(await door.press(MEMBER_ALONE)).toEqual({ dependents: [], visit: createVisit(2) });
});

test("nobody but the member can tell whether a lost check-in of dependents alone is to be repeated", async () => {
  const door = createDoor([noAnswer, createVisit(2)]);
  const party = { dependents: [ada], onlyDependents: true };
  await door.press(party);
  expect(await door.press(party)).toBeNull();
  expect(door.sent).toBe(1);
  door.askToRepeat.mockResolvedValue(true);
  expect(await door.press(party)).toEqual({ dependents: [ada], visit: createVisit(2) });
});

test("a class that has left the list is no choice any more", () => {
  const classes = [{ id: 5 }];
  expect([5, 6, "DROP_IN" as const].map((choice) => getShownChoice(choice, classes))).toEqual([
    5,
    null,
    "DROP_IN",
  ]);
});

const gym = { allowFreeCheckins: false, id: GYM_ID };
const user = { id: 1, receivedBuddyPasses: [{ id: 1, redeemedTime: 0 }], subscription: null };
const known = { gym, hasFailed: false, isLoading: false, selectedGymId: GYM_ID, user };

test.each<[string, Partial<Parameters<typeof getDecision>[0]>, ReturnType<typeof getDecision>]>([
  ["a redeemed pass doesn't count", {}, "REFUSED"],
  ["an old answer turns nobody away", { isLoading: true }, "UNDECIDED"],
  ["nor does a failure", { hasFailed: true }, "FAILED"],
  [
    "an old answer lets in",
    { isLoading: true, user: { ...user, subscription: { hasVenueAccess: true, id: 1 } } },
    "ALLOWED",
  ],
  [
    "an unredeemed pass lets in",
    { user: { ...user, receivedBuddyPasses: [{ id: 2, redeemedTime: null }] } },
    "ALLOWED",
  ],
  ["a free venue lets in", { gym: { ...gym, allowFreeCheckins: true } }, "ALLOWED"],
  ["unless it is the one before", { gym: { allowFreeCheckins: true, id: 8 }, isLoading: true }, "UNDECIDED"],
])("%s", (_, changes, decision) => {
  expect(getDecision({ ...known, ...changes })).toBe(decision);
});
