/** Who watches a class, and who did. Its instructor may look in, too, and is no viewer of it. */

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

/** Those who wait or watch now, among them signed-out people. */
export const listCurrentViews = ({ db, now }: Backend, row: Class, status: LiveStreamViewStatus): View[] =>
  listViewsExceptInstructor(db, row).filter((view) => view.status === status && view.expiresTime > now());

/** The people behind views, each once; nobody knows who the signed-out ones are. */
export const listViewers = (db: Tables, views: View[]): User[] => {
  const ids = new Set(views.flatMap(({ userId }) => userId ?? []));
  return [...ids].map((id) => db.users.getOrThrow(id));
};

/** What a member has watched, the latest last. */
export const listViewsByUser = (db: Tables, userId: number | undefined): View[] =>
  db.classViews.findBy("userId", userId).filter(({ status }) => status !== "WAITING");

/** The viewings of a class, the latest last. */
export const listViewsOfClass = (db: Tables, row: Class): View[] =>
  listViewsExceptInstructor(db, row).filter(({ status }) => status !== "WAITING");
