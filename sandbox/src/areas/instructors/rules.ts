import type { Tables, World } from "../../world/world.ts";
import type { FollowRow, InstructorSubscriptionRow } from "./records.ts";

/** Set while the user follows the instructor. It says nothing of paying. */
export const findFollow = (
  db: Tables,
  instructorId: number,
  userId: number | undefined,
): Readonly<FollowRow> | undefined =>
  db.follows.by("userId", userId).find((follow) => follow.instructorId === instructorId);

/** Set while the user pays for the instructor's subscription; a cancelled one holds until its paid period ends. */
export const findSubscription = (
  { db, now }: World,
  instructorId: number,
  userId: number | undefined,
): Readonly<InstructorSubscriptionRow> | undefined =>
  db.instructorSubscriptions
    .by("userId", userId)
    .find(
      ({ instructorProductId, currentPeriodEndTime }) =>
        db.instructorProducts.need(instructorProductId).instructorId === instructorId &&
        currentPeriodEndTime > now(),
    );
