import type { ClassStatus } from "../../schema.generated.ts";
import { type Context, needViewer } from "../../world/context.ts";
import { notAllowed } from "../../world/refusals.ts";
import { hour } from "../../world/seeding.ts";
import type { Span } from "../../world/table.ts";
import type { World } from "../../world/world.ts";
import type { ClassRow } from "./records.ts";

type Class = Readonly<ClassRow>;

/** No class lasts longer: it bounds how far back to look for those that are not over yet. */
export const longestClass = 12 * hour;

export const getStatus = ({ startTime, endTime }: Class, now: number): ClassStatus => {
  if (startTime > now) return "BEFORE";
  return endTime !== null && endTime <= now ? "AFTER" : "DURING";
};

/** The class, for what only its own instructor may do or see. */
export const needOwnClass = (context: Context, classId: number): Class => {
  const row = context.db.classes.need(classId);
  return row.instructorId === needViewer(context).id ? row : notAllowed();
};

/** Tells those who listen of every class whose end has just passed. */
export const endClasses = ({ db, publish }: World, { from, to }: Required<Span>) => {
  for (const row of db.classes.all({ from: from - longestClass, to })) {
    if (row.endTime !== null && row.endTime >= from && row.endTime <= to && !row.isCancelled) {
      publish("classOver", row);
    }
  }
};
