import { use } from "react";
import { Note } from "./Note";
import { getChangeNotice } from "./Note.utils";
import { UpdateClassScheduleNoteContext } from "./NoteContexts";

export const AddNote = () => {
  const { onSave, scheduledAttendeesTotal, ...note } = use(UpdateClassScheduleNoteContext);
  return (
    <Note
      {...note}
      notice={getChangeNotice(scheduledAttendeesTotal)}
      onConfirm={onSave}
      title="Save changes"
    />
  );
};
