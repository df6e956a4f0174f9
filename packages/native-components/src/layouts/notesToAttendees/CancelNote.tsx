import { use } from "react";
import { Note } from "./Note";
import { getCancelNotice } from "./Note.utils";
import { CancelClassNoteContext } from "./NoteContexts";

export const CancelNote = () => {
  const { format, isSeries, onCancel, scheduledAttendeesTotal, ...note } = use(CancelClassNoteContext);
  return (
    <Note
      {...note}
      notice={getCancelNotice(isSeries ? null : scheduledAttendeesTotal, format)}
      onConfirm={onCancel}
      title="Cancel Event"
    />
  );
};
