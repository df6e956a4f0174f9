/*
 * Turns one dialog name into the matching dialog: a notice about a locked field, the options for
 * cancelling, or the note step before saving or cancelling. Each dialog stays rendered and works
 * out its own visibility from that name. Opening another dialog therefore replaces the current
 * one, with no need to close it first.
 */
import { Alert } from "../../components/alert";
import { ContainedButton } from "../../components/containedButton";
import { MultiStepModal } from "../../components/multiStepModal";
import { OutlinedButton } from "../../components/outlinedButton";
import { AddNote, CancelNote } from "../notesToAttendees";
import { type Dialog, LOCKED_TEXTS } from "./UpdateClassSchedule.utils";

type DialogsProps = {
  /**
   * Null if no dialog is open.
   */
  dialog: Dialog | null;
  /** Whether the class is part of a series. */
  isRepeated: boolean;
  onClose: () => void;
  /**
   * Moving from "cancelOptions" to "cancelSeries", for example, hides the options and shows the
   * note step.
   */
  onOpen: (dialog: Dialog) => void;
};

/**
 * The dialogs on top of the form for editing a class. Only one is open at a time. The confirmations get their
 * values from the contexts in `NoteContexts.ts`.
 */
export const Dialogs = ({ dialog, isRepeated, onClose, onOpen }: DialogsProps) => {
  // Falsy if no dialog is open or the open one has no entry. The first alert then stays hidden,
  // and spreading the value adds no props.
  const lockedTexts = dialog && LOCKED_TEXTS[dialog];
  // The choice to cancel the whole series only appears for repeated classes. "cancelClass" and
  // "cancelSeries" open the same modal, and `CancelNote` gets no props that tell them apart. The
  // button labeled "Cancel" only closes the options and leaves the class as it is.
  return (
    <>
      <Alert {...lockedTexts} onCloseAlert={onClose} onPressOK={onClose} visible={Boolean(lockedTexts)} />
      <Alert
        buttons={[
          <ContainedButton key="class" onPress={() => onOpen("cancelClass")} size="CONDENSED">
            Cancel This Event
          </ContainedButton>,
          ...(isRepeated
            ? [
                <ContainedButton key="series" onPress={() => onOpen("cancelSeries")} size="CONDENSED">
                  Cancel This And All Future Events
                </ContainedButton>,
              ]
            : []),
          <OutlinedButton key="close" onPress={onClose} size="CONDENSED">
            Cancel
          </OutlinedButton>,
        ]}
        onCloseAlert={onClose}
        titleText="Select an option"
        visible={dialog === "cancelOptions"}
      />
      <MultiStepModal<{ AddNote: undefined }>
        onClose={onClose}
        screens={[{ Component: AddNote, name: "AddNote" }]}
        title="Edit Event Details"
        visible={dialog === "save"}
      />
      <MultiStepModal<{ CancelNote: undefined }>
        onClose={onClose}
        screens={[{ Component: CancelNote, name: "CancelNote" }]}
        title="Cancel Event"
        visible={dialog === "cancelClass" || dialog === "cancelSeries"}
      />
    </>
  );
};
