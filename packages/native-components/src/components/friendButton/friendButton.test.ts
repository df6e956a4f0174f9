import type { FriendButtonUser } from "./FriendButton.fragments";
import { type FriendshipStatus, getFriendshipStatus, getInviteMessage } from "./FriendButton.utils";

const ME = 1;
const OTHER = 2;

const createFriendRequest = (status: "ACCEPTED" | "PENDING", senderId: number, recipientId?: number) => ({
  id: 3,
  recipient: recipientId === undefined ? null : { id: recipientId },
  sender: { id: senderId },
  status,
});

test.each<[string, FriendshipStatus | null, Partial<FriendButtonUser>]>([
  ["oneself", null, { id: ME, isFriend: false }],
  ["a stranger", "none", { friendRequest: null, isFriend: false }],
  ["a former friend", "none", { friendRequest: createFriendRequest("ACCEPTED", ME, OTHER), isFriend: false }],
  [
    "a friend with a request left open",
    "friends",
    { friendRequest: createFriendRequest("PENDING", ME, OTHER), isFriend: true },
  ],
  [
    "somebody who was asked",
    "sent",
    { friendRequest: createFriendRequest("PENDING", ME, OTHER), isFriend: false },
  ],
  [
    "somebody who asks",
    "received",
    { friendRequest: createFriendRequest("PENDING", OTHER, ME), isFriend: null },
  ],
  [
    "a request to nobody known",
    "sent",
    { friendRequest: createFriendRequest("PENDING", OTHER), isFriend: false },
  ],
])("%s is shown as %p", (_, friendship, user) => {
  expect(getFriendshipStatus({ id: OTHER, ...user }, ME)).toBe(friendship);
});

test("a guest, who has no id, was asked by nobody", () => {
  const user = { friendRequest: createFriendRequest("PENDING", OTHER), id: OTHER, isFriend: false };
  expect([getFriendshipStatus(user, null), getFriendshipStatus(null, null)]).toEqual(["sent", "invite"]);
});

test("an invitation greets by the first name when there is one", () => {
  expect([" ", "Ada "].map((firstname) => getInviteMessage({ firstname }).split("!")[0])).toEqual([
    "Hey",
    "Hey Ada ",
  ]);
});
