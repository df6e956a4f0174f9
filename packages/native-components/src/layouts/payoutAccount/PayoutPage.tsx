import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { Button } from "../../components/button";
import { LoadError } from "../../components/loadError";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { styles } from "./PayoutPage.styles";

type PayoutPageProps = {
  body?: string;
  /** Without one there is no button. */
  buttonText?: string;
  /** Stands between the text and the button. */
  children?: ReactNode;
  headerTitle?: string;
  isDisabled?: boolean;
  onPress?: () => void;
  /** Stands in for the button while what it needs couldn't be fetched. */
  onRetry?: () => void;
  title?: string;
};

/** One step on the way to a payout account: what it is about, and the button that leads on. */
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
