import { createContext } from "react";

type NoteContextValue = {
  /** Which dates of a series it is about. */
  dates: string | null;
  /** From the press to the outcome the question stays open. */
  isSending: boolean;
  name: string | null;
  note: string | null;
  onChangeNote: (note: string) => void;
  onClose: () => void;
  scheduledAttendeesTotal: number;
  /** Unix seconds. */
  startTime: number | null;
};

const doNothing = () => {};

const EMPTY_NOTE: NoteContextValue = {
  dates: null,
  isSending: false,
  name: null,
  note: null,
  onChangeNote: doNothing,
  onClose: doNothing,
  scheduledAttendeesTotal: 0,
  startTime: null,
};

/** What the editor of a class hands to the confirmation of a change. */
export const UpdateClassScheduleNoteContext = createContext<NoteContextValue & { onSave: () => void }>({
  ...EMPTY_NOTE,
  onSave: doNothing,
});

/** What the editor of a class hands to the confirmation of its cancellation. */
export const CancelClassNoteContext = createContext<
  NoteContextValue & {
    format: string | null;
    /** Whether all later dates are cancelled as well. */
    isSeries: boolean;
    onCancel: () => void;
  }
>({
  ...EMPTY_NOTE,
  format: null,
  isSeries: false,
  onCancel: doNothing,
});
