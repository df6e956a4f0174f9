/*
 * Renders the edit link, the delete button and the dialog that guards the deletion. It holds no
 * state: the parent decides through props whether the dialog is visible, whether a deletion is
 * running and whether editing is possible.
 */
import { StyleSheet } from "react-native";
import { Confirm } from "../../../components/confirm";
import { SettingsItem } from "../../../components/settingsMenu";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { Section } from "../Section";

type ActionButtonsProps = {
  /**
   * Only asks for the dialog to be opened; the deletion itself starts with onDelete.
   */
  onPressDelete: () => void;
  /** Number of members whose booking is cancelled if the class is deleted. */
  bookedTotal: number;
  isDeleting: boolean;
  /**
   * Serves both for cancelling and for closing the dialog, so neither way out deletes anything.
   */
  onCloseConfirm: () => void;
  /**
   * Runs when the user confirms in the dialog.
   */
  onDelete: () => void;
  /** Null if nothing about the class can be changed any more. */
  onEdit: (() => void) | null;
  shouldConfirmDelete: boolean;
};

const styles = StyleSheet.create({
  delete: { alignSelf: "center", marginTop: 8, padding: 12 },
  deleteText: { color: "#EB3A3F" },
});

/**
 * The warning depends on bookedTotal: 1 gives "1 attendee", 3 gives "3 attendees", and 0 switches
 * to the sentence about on-demand classes.
 */
export const ActionButtons = ({
  onPressDelete,
  bookedTotal,
  isDeleting,
  onCloseConfirm,
  onDelete,
  onEdit,
  shouldConfirmDelete,
}: ActionButtonsProps) => (
  <>
    {onEdit && (
      <Section>
        <SettingsItem item={{ onPress: onEdit, showArrow: true, title: "Edit Event Details" }} />
      </Section>
    )}
    <Section>
      <Touchable onPress={onPressDelete} style={styles.delete}>
        <Text style={styles.deleteText}>Delete this Class</Text>
      </Touchable>
    </Section>
    <Confirm
      buttonDirection={Confirm.BUTTON_DIRECTIONS.row}
      isSending={isDeleting}
      messageText={
        bookedTotal
          ? `Deleting this class cannot be undone and will cancel it for ${bookedTotal} ${bookedTotal === 1 ? "attendee" : "attendees"}.`
          : "Deleting this class cannot be undone and will remove it from your available on-demand classes."
      }
      onCancel={onCloseConfirm}
      onCloseConfirm={onCloseConfirm}
      onConfirm={onDelete}
      titleText="Are you sure?"
      visible={shouldConfirmDelete}
    />
  </>
);
