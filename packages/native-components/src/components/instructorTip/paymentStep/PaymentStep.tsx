import { KeyboardForm } from "@quorvale/device";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { Alert } from "../../alert";
import { LoadError } from "../../loadError";
import { LoadingBox } from "../../loadingBox";
import { PaymentMethodSelection } from "../../paymentMethodSelection";
import { PaymentMethodSubmit } from "../../paymentMethodSubmit";
import { ScreenFrame } from "../../screenFrame";
import { Text } from "../../text";
import { styles } from "./PaymentStep.styles";

type PaymentStepProps = Pick<
  ComponentProps<typeof PaymentMethodSubmit>,
  "onSuccess" | "submitPayment" | "validationCallback"
> & {
  /** In dollars. */
  amount: number;
  /** Whether the instructor couldn't be loaded. */
  hasFailed: boolean;
  instructorName: string;
  /** Whether the instructor and the class have loaded. */
  isReady: boolean;
  isSending: boolean;
  onCompletion: () => void;
  onPrev: () => void;
  /** The message that tells the member whether the tip was sent. Null until the request has ended. */
  outcomeTexts: { messageText: string; titleText: string } | null;
  shouldAllowWideScreen: boolean;
  title?: string;
};

export const PaymentStep = ({
  amount,
  hasFailed,
  instructorName,
  isReady,
  isSending,
  onCompletion,
  onPrev,
  outcomeTexts,
  shouldAllowWideScreen,
  title,
  ...payment
}: PaymentStepProps) => {
  const payButton = <PaymentMethodSubmit {...payment} isDisabled={!isReady} size="CONDENSED" />;
  return (
    <ScreenFrame
      left="< Back"
      onPressLeft={onPrev}
      right={!shouldAllowWideScreen && payButton}
      title={
        title && (
          <Text numberOfLines={2} role="heading" style={styles.title}>
            {title}
          </Text>
        )
      }
    >
      {hasFailed ? (
        <LoadError />
      ) : (
        <KeyboardForm contentContainerStyle={styles.content}>
          {isReady && (
            <Text size="subtitle1" style={styles.amount}>
              {`$${amount.toFixed(2)} tip for ${instructorName}`}
            </Text>
          )}
          {isReady ? (
            <PaymentMethodSelection shouldKeepSelection isSending={isSending} />
          ) : (
            <LoadingBox style={styles.loadingBox} />
          )}
        </KeyboardForm>
      )}
      {shouldAllowWideScreen && <View style={styles.footer}>{payButton}</View>}
      <Alert
        {...outcomeTexts}
        onCloseAlert={onCompletion}
        onPressOK={onCompletion}
        visible={outcomeTexts !== null}
      />
    </ScreenFrame>
  );
};
