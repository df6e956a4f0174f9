export { AddNote } from "./AddNote";
export { CancelNote } from "./CancelNote";
export { CancelClassNoteContext, UpdateClassScheduleNoteContext } from "./NoteContexts";
