import type { DirectMessageRecord, OtherUser } from "./DirectMessage.operations";
import { getBlockedText, getOptions, getSubscribedTime, getUnseenMessageIds } from "./DirectMessage.utils";
import { getShouldShowDate } from "./Message";

const me = { firstname: "Nora", id: 1, lastname: null };
const other = { firstname: "Ines", id: 4, lastname: null };

test.each([
  ["nobody is blocked", null, null, null, ["Report", "Block"]],
  ["Nora blocked Ines", me, other, "You blocked Ines. Unblock them to allow direct messaging", ["Unblock"]],
  ["Ines blocked Nora", other, null, "Ines blocked you. You cannot direct message them", ["Report"]],
  ["Nora reported Ines", null, me, "You reported Ines. You cannot direct message them", ["Block"]],
  ["Ines reported Nora", null, other, "Ines reported you. You cannot direct message them", ["Block"]],
])("when %s, Nora gets the matching notice and options", (_, blocker, reporter, text, options) => {
  const user = { directMessageBlockedBy: blocker, directMessageReportedBy: reporter, firstname: "Ines" };
  expect(getBlockedText({ authorizedUserId: 1, user })).toBe(text);
  expect(getOptions({ authorizedUserId: 1, user })).toEqual([...options, "Cancel"]);
});

test("marks only the other user's unread messages as seen", () => {
  const messages = [
    { id: 9, seenTime: null, sender: other },
    { id: 8, seenTime: null, sender: me },
    { id: 7, seenTime: 5, sender: other },
  ] as DirectMessageRecord[];
  expect(getUnseenMessageIds(messages, 1)).toEqual([9]);
});

test("shows the date above the oldest message and after a pause", () => {
  const messages = [{ createdTime: 901 }, { createdTime: 600 }, { createdTime: 300 }];
  const shown = messages.map(({ createdTime }, index) => getShouldShowDate({ createdTime, index, messages }));
  expect(shown).toEqual([true, false, true]);
});

test("only an active subscription to the member counts", () => {
  const createSubscription = (id: number, subscribedAtTime: number, status = "active") => ({
    id: subscribedAtTime,
    instructorProduct: { id, instructor: { id } },
    status,
    subscribedAtTime,
  });
  const user = {
    instructorSubscriptions: [
      createSubscription(4, 10),
      createSubscription(1, 15, "canceled"),
      createSubscription(1, 20),
    ],
  } as Partial<OtherUser>;
  expect(getSubscribedTime({ authorizedUserId: 1, user })).toBe(20);
  expect(getSubscribedTime({ authorizedUserId: 3, user })).toBeNull();
});
