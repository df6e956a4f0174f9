import { use } from "react";
import { CancelClassNoteContext } from "./NoteContexts";
import { NoteToAttendees } from "./NoteToAttendees";
import { getCancelNoticeText } from "./NoteToAttendees.utils";

export const CancelNote = () => {
  const { format, isSeries, onCancel, scheduledAttendeesTotal, ...note } = use(CancelClassNoteContext);
  return (
    <NoteToAttendees
      {...note}
      notice={getCancelNoticeText(isSeries ? null : scheduledAttendeesTotal, format)}
      onConfirm={onCancel}
      title="Cancel Event"
    />
  );
};
