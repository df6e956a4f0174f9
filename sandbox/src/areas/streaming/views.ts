/** The current and past viewers of a class. Its instructor never counts as a viewer. */

import type { Backend, Tables } from "../../backend/backend.ts";
import type { LiveStreamViewStatus } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import type { ClassRow } from "../classes/records.ts";
import type { ClassViewRow } from "./records.ts";

type Class = Readonly<ClassRow>;
type User = Readonly<UserRow>;
type View = Readonly<ClassViewRow>;

const listViewsExceptInstructor = (db: Tables, { id, instructorId }: Class): View[] =>
  db.classViews.findBy("classId", id).filter(({ userId }) => userId === null || userId !== instructorId);

/** Returns the current views with this status, including those of signed-out viewers. */
export const listCurrentViews = ({ db, now }: Backend, row: Class, status: LiveStreamViewStatus): View[] =>
  listViewsExceptInstructor(db, row).filter((view) => view.status === status && view.expiresTime > now());

/** Returns the users of these views, without duplicates. Leaves out signed-out viewers. */
export const listViewers = (db: Tables, views: View[]): User[] => {
  const ids = new Set(views.flatMap(({ userId }) => userId ?? []));
  return [...ids].map((id) => db.users.getOrThrow(id));
};

/** Returns the views of a member, latest last. Leaves out classes for which the member is only waiting. */
export const listViewsByUser = (db: Tables, userId: number | undefined): View[] =>
  db.classViews.findBy("userId", userId).filter(({ status }) => status !== "WAITING");

/** Returns the views of a class, latest last. Leaves out viewers who are only waiting. */
export const listViewsOfClass = (db: Tables, row: Class): View[] =>
  listViewsExceptInstructor(db, row).filter(({ status }) => status !== "WAITING");
