/*
 * Finds in-person classes that ended within a span and notifies the attendees who haven't reviewed
 * them yet. The notification carries the id of the attendee's booking, not that of the class.
 */
import type { Backend } from "../../backend/backend.ts";
import type { Span } from "../../backend/table.ts";
import { findClassReview, listAttendees, maxClassDuration } from "../classes/rules.ts";
import { notify } from "./rules.ts";

/** Reminds attendees to review an in-person class that has just ended. */
export const sendReviewReminders = (backend: Backend, { from, to }: Required<Span>) => {
  const { db } = backend;
  // A class that ended in the span can have begun up to `maxClassDuration` earlier, so the lookup
  // starts before it.
  for (const row of db.classes.all({ from: from - maxClassDuration, to })) {
    const hasEnded = row.endTime !== null && row.endTime >= from && row.endTime <= to;
    if (!hasEnded || row.format !== "IN_PERSON" || row.isCancelled) continue;
    const attendeeIds = new Set(listAttendees(backend, row).map(({ id }) => id));
    for (const { id, userId } of db.bookings.findBy("classId", row.id)) {
      if (!attendeeIds.has(userId) || findClassReview(db, row.id, userId)) continue;
      notify(backend, userId, { field: "inPersonReviewReminder", id });
    }
  }
};
