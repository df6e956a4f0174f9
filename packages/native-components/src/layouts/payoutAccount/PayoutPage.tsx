import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { Button } from "../../components/button";
import { LoadError } from "../../components/loadError";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { styles } from "./PayoutPage.styles";

type PayoutPageProps = {
  body?: string;
  /** The label of the button. If omitted, there is no button. */
  buttonText?: string;
  /** Shown between the text and the button. */
  children?: ReactNode;
  headerTitle?: string;
  isDisabled?: boolean;
  onPress?: () => void;
  /** Only set if loading has failed. An error with "Try Again" then replaces the button. */
  onRetry?: () => void;
  title?: string;
};

/** A step of the payout account setup. It has an explanation, and a button that opens the next step. */
export const PayoutPage = ({
  body,
  buttonText,
  children,
  headerTitle,
  isDisabled = false,
  onPress,
  onRetry,
  title,
}: PayoutPageProps) => (
  <ScreenFrame backupRouteName="InstructorSettings" title={headerTitle}>
    <ScrollView contentContainerStyle={styles.container}>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {body && <Text style={styles.body}>{body}</Text>}
      {children}
      {onRetry && <LoadError isSmall onRetry={onRetry} />}
      {buttonText && !onRetry && (
        <Button color="pink" disabled={isDisabled} onPress={onPress} size="large">
          {buttonText}
        </Button>
      )}
    </ScrollView>
  </ScreenFrame>
);
