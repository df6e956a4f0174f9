export { AddNote } from "./AddNote";
export { CancelNote } from "./CancelNote";
export { CancelClassNoteContext, UpdateClassScheduleNoteContext } from "./NoteContexts";
export { getAffectedDatesText } from "./NoteToAttendees.utils";
