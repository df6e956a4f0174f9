export { AddNote } from "./AddNote";
export { CancelNote } from "./CancelNote";
export { getDatesText } from "./Note.utils";
export { CancelClassNoteContext, UpdateClassScheduleNoteContext } from "./NoteContexts";
