import type { Tables } from "../../world/world.ts";
import type { MemberSubscriptionRow } from "./records.ts";

/** The plan that a user has now: the own one, or that of the group plan's manager. */
export const findPlan = (db: Tables, userId: number): Readonly<MemberSubscriptionRow> | undefined => {
  const ownerId = db.users.get(userId)?.groupManagerId ?? userId;
  return db.memberSubscriptions
    .by("userId", ownerId)
    .find(({ status }) => status === "active" || status === "trialing");
};
