import { processFriendData } from "./FriendsOfFriend.utils";

const friends = [
  { friendRequest: null, firstname: "Ann", id: 2, isFriend: true, lastname: null, photo: null },
  { friendRequest: null, firstname: "Ben", id: 3, isFriend: false, lastname: null, photo: null },
  { friendRequest: null, firstname: "The viewer", id: 1, isFriend: false, lastname: null, photo: null },
];

test.each([
  ["lists mutual friends separately when the viewer looks at another member's friends", 9, [2], [3, 1]],
  ["lists the viewer's own friends together", 1, [], [2, 3, 1]],
])("%s", (_, friendId, mutual, others) => {
  const { allFriends, mutualFriends } = processFriendData({ authorizedUserId: 1, friendId, friends });
  expect(mutualFriends.map(({ user }) => user.id)).toEqual(mutual);
  expect(allFriends.map(({ user }) => user.id)).toEqual(others);
});
