import { Children, type ReactElement, type ReactNode } from "react";
import { View } from "react-native";
import { ContainedButton } from "../containedButton";
import { Dialog, type DialogModalProps, type DialogTexts } from "../dialog";
import { OutlinedButton } from "../outlinedButton";
import { styles } from "./Confirm.styles";

export const BUTTON_DIRECTIONS = { column: "column", row: "row" } as const;

type ConfirmProps = Omit<DialogModalProps, "onCloseModal"> &
  DialogTexts & {
    /** Additional content between the message and the buttons. */
    children?: ReactNode;
    buttonDirection?: keyof typeof BUTTON_DIRECTIONS;
    /** Buttons that replace the two default ones. */
    buttons?: readonly ReactElement[];
    cancelText?: string | null;
    confirmText?: string | null;
    /**
     * Whether the confirmed action is still pending. The default buttons are then disabled, and the dialog
     * can't be closed.
     */
    isSending?: boolean;
    onCancel?: () => void;
    onConfirm?: () => void;
    /** Called when the user presses outside the dialog or uses the phone's back button. */
    onCloseConfirm?: () => void;
  };

/**
 * A dialog that asks the user to confirm something. Its buttons don't close it, so the caller has to change
 * `visible`.
 */
export const Confirm = ({
  buttonDirection,
  buttons = [],
  cancelText,
  children,
  confirmText,
  isSending = false,
  messageText,
  onCancel,
  onCloseConfirm,
  onConfirm,
  ...props
}: ConfirmProps) => {
  const isRow = buttonDirection === BUTTON_DIRECTIONS.row;
  const shownButtons = buttons.length
    ? buttons
    : [
        <OutlinedButton isDisabled={isSending} key="cancel" onPress={onCancel} size="CONDENSED">
          {cancelText ?? "No"}
        </OutlinedButton>,
        <ContainedButton isDisabled={isSending} key="confirm" onPress={onConfirm} size="CONDENSED">
          {confirmText ?? "Yes"}
        </ContainedButton>,
      ];
  return (
    <Dialog
      {...props}
      details={children}
      messageText={messageText ?? ""}
      onCloseModal={isSending ? undefined : onCloseConfirm}
      spaceBelowMessage={14}
    >
      <View style={[styles.buttonBar, isRow && styles.row]}>
        {Children.map(shownButtons, (button, index) => (
          <View
            style={[
              styles.slot,
              isRow && styles.slotInRow,
              isRow && (index ? styles.slotLater : styles.slotFirst),
            ]}
          >
            {button}
          </View>
        ))}
      </View>
    </Dialog>
  );
};
