import { Children, type ReactElement, type ReactNode } from "react";
import { View } from "react-native";
import { ContainedButton } from "../containedButton";
import { Dialog, type DialogModalProps, type DialogTexts } from "../dialog";
import { OutlinedButton } from "../outlinedButton";
import { styles } from "./Confirm.styles";

export const BUTTON_DIRECTIONS = { column: "column", row: "row" } as const;

type ConfirmProps = Omit<DialogModalProps, "onCloseModal"> &
  DialogTexts & {
    /** Drawn between the message and the buttons. */
    children?: ReactNode;
    buttonDirection?: keyof typeof BUTTON_DIRECTIONS;
    /** These replace the two buttons. */
    buttons?: readonly ReactElement[];
    cancelText?: string | null;
    confirmText?: string | null;
    /** What was confirmed is under way: the question stays open, and takes no press, until its answer comes. */
    isSending?: boolean;
    onCancel?: () => void;
    onConfirm?: () => void;
    /** Called by a press beside the dialog. */
    onCloseConfirm?: () => void;
  };

/** A question with its answers. None of them hides it: that is up to the caller. */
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
