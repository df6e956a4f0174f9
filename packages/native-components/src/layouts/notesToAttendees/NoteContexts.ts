import { createContext } from "react";

type NoteContextValue = {
  /**
   * The affected dates of a series, for example "This date only". Null if the class isn't part of a series.
   */
  dates: string | null;
  /** Whether the change is being sent. The confirmation can't be closed until the server responds. */
  isSending: boolean;
  name: string | null;
  note: string | null;
  onChangeNote: (note: string) => void;
  onClose: () => void;
  scheduledAttendeesTotal: number;
  /** In Unix seconds. */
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

/**
 * Passes values from the form for editing a class to the page that asks the instructor to confirm the
 * changes.
 */
export const UpdateClassScheduleNoteContext = createContext<NoteContextValue & { onSave: () => void }>({
  ...EMPTY_NOTE,
  onSave: doNothing,
});

/**
 * Passes values from the form for editing a class to the page that asks the instructor to confirm a
 * cancellation.
 */
export const CancelClassNoteContext = createContext<
  NoteContextValue & {
    format: string | null;
    /** Whether all later dates of the series are cancelled as well. */
    isSeries: boolean;
    onCancel: () => void;
  }
>({
  ...EMPTY_NOTE,
  format: null,
  isSeries: false,
  onCancel: doNothing,
});
