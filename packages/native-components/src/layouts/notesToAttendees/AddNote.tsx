import { use } from "react";
import { UpdateClassScheduleNoteContext } from "./NoteContexts";
import { NoteToAttendees } from "./NoteToAttendees";
import { getChangeNoticeText } from "./NoteToAttendees.utils";

export const AddNote = () => {
  const { onSave, scheduledAttendeesTotal, ...note } = use(UpdateClassScheduleNoteContext);
  return (
    <NoteToAttendees
      {...note}
      notice={getChangeNoticeText(scheduledAttendeesTotal)}
      onConfirm={onSave}
      title="Save changes"
    />
  );
};
