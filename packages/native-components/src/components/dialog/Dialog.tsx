import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { CenteredModal, type CenteredModalProps } from "../modalBase";
import { Text } from "../text";
import { styles } from "./Dialog.styles";

export type DialogTexts = { titleText?: string | null; messageText?: string | null };

/** Props of the modal that callers of a dialog can set. The dialog sets the `aria-label` itself. */
export type DialogModalProps = Omit<CenteredModalProps, "aria-label" | "boxStyle" | "children">;

type DialogProps = DialogModalProps &
  DialogTexts & {
    /** The dialog's buttons. */
    children: ReactNode;
    /** Additional content below the message. */
    details?: ReactNode;
    spaceBelowMessage: number;
  };

/**
 * The layout of `Alert` and `Confirm`: a title and a message with buttons below them. Long texts scroll, so
 * that the buttons stay visible.
 */
export const Dialog = ({
  children,
  details,
  messageText,
  spaceBelowMessage,
  titleText,
  ...props
}: DialogProps) => (
  <CenteredModal
    aria-label={titleText ?? messageText ?? undefined}
    boxStyle={styles.box}
    role="alertdialog"
    {...props}
  >
    <View style={styles.content}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={styles.textsContent}
        style={styles.texts}
      >
        {titleText != null && (
          <Text role="heading" size="subtitle2" style={styles.title}>
            {titleText}
          </Text>
        )}
        {messageText != null && (
          <Text size="body1" style={[styles.message, { marginBottom: spaceBelowMessage }]}>
            {messageText}
          </Text>
        )}
        {details}
      </ScrollView>
      {children}
    </View>
  </CenteredModal>
);
