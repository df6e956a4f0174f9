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
  ["the signed-in member", null, { id: ME, isFriend: false }],
  ["a stranger", "none", { friendRequest: null, isFriend: false }],
  ["a former friend", "none", { friendRequest: createFriendRequest("ACCEPTED", ME, OTHER), isFriend: false }],
  [
    "a friend whose request is still pending",
    "friends",
    { friendRequest: createFriendRequest("PENDING", ME, OTHER), isFriend: true },
  ],
  [
    "a member who has received a request",
    "sent",
    { friendRequest: createFriendRequest("PENDING", ME, OTHER), isFriend: false },
  ],
  [
    "a member who has sent a request",
    "received",
    { friendRequest: createFriendRequest("PENDING", OTHER, ME), isFriend: null },
  ],
  [
    "a member with a request without a recipient",
    "sent",
    { friendRequest: createFriendRequest("PENDING", OTHER), isFriend: false },
  ],
])("the friendship with %s is %p", (_, friendship, user) => {
  expect(getFriendshipStatus({ id: OTHER, ...user }, ME)).toBe(friendship);
});

test("a request without a recipient doesn't count as received by a guest, who has no id", () => {
  const user = { friendRequest: createFriendRequest("PENDING", OTHER), id: OTHER, isFriend: false };
  expect([getFriendshipStatus(user, null), getFriendshipStatus(null, null)]).toEqual(["sent", "invite"]);
});

test("an invitation greets the contact by first name if there is one", () => {
  expect([" ", "Ada "].map((firstname) => getInviteMessage({ firstname }).split("!")[0])).toEqual([
    "Hey",
    "Hey Ada ",
  ]);
});
