import type { Seeding } from "../../world/seeding.ts";
import { demoUserId } from "../accounts/demoAccounts.ts";

export const seedSocial = ({ db, random, recently }: Seeding) => {
  const userIds = db.users.all().map(({ id }) => id);
  const newcomerId = demoUserId("newcomer");
  const seen = new Set<string>();

  const befriend = (one: number, other: number) => {
    const pair = `${Math.min(one, other)} ${Math.max(one, other)}`;
    if (one === other || seen.has(pair)) return;
    seen.add(pair);
    db.friendships.insert({ userIds: [one, other], createdTime: recently(700) });
  };

  for (const id of userIds) {
    if (id === newcomerId) continue;
    // People know those near them in the list, so that friends have friends in common.
    const circle = userIds.slice(Math.max(id - 15, newcomerId), id + 15);
    for (const friendId of random.sample(circle, random.integer(2, 7))) befriend(id, friendId);
  }
  for (const user of db.users.all()) {
    if (!user.fbid) continue;
    const friendIds = db.friendships.by("userIds", user.id).flatMap(({ userIds: pair }) => pair);
    const facebookFriendIds = friendIds.filter((id) => id !== user.id && db.users.get(id)?.fbid);
    db.users.update(user.id, { facebookFriendIds });
  }
};
