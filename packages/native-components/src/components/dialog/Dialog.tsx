import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { CenteredModal, type CenteredModalProps } from "../modalBase";
import { Text } from "../text";
import { styles } from "./Dialog.styles";

export type DialogTexts = { titleText?: string | null; messageText?: string | null };

/** What the window takes from those who open a dialog. It has its name from the words. */
export type DialogModalProps = Omit<CenteredModalProps, "aria-label" | "boxStyle" | "children">;

type DialogProps = DialogModalProps &
  DialogTexts & {
    /** The buttons. */
    children: ReactNode;
    /** What the caller adds to the message. */
    details?: ReactNode;
    spaceBelowMessage: number;
  };

/**
 * What an alert and a question share: a few words and the buttons below them. Words that are higher than the window
 * scroll, so that the buttons stay in reach.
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
