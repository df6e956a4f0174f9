import { KeyboardForm } from "@quorvale/device";
import { useWidth } from "@quorvale/hooks";
import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useCloseUnlessPaying } from "../../context/paymentMethodSelection";
import { useTheme } from "../../hooks/useTheme";
import { BREAKPOINTS } from "../../utilities/platform";
import { topPadding } from "../../utilities/safeArea";
import { getThemeColor } from "../../utilities/theme";
import { BottomSheet } from "../bottomSheet";
import { CloseButton } from "../closeButton";
import { Header } from "../header";
import { PaymentMethodSelection } from "../paymentMethodSelection";
import { PaymentMethodSubmit } from "../paymentMethodSubmit";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { styles } from "./PaymentSheet.styles";

type PaymentSheetProps = Pick<
  ComponentProps<typeof PaymentMethodSubmit>,
  "buttonText" | "isDefaultCardCharged" | "onSuccess" | "submitPayment" | "validationCallback"
> & {
  isOpen: boolean;
  /** Whether the card is being charged. */
  isSending?: boolean;
  onClose: () => void;
  title: string;
  /** Replaces `title` in narrow windows, which have little room for it. */
  shortTitle?: string;
};

/**
 * A sheet in which the member chooses the card that pays for their plans. It fills narrow windows completely.
 */
export const PaymentSheet = ({
  isOpen,
  isSending,
  onClose,
  shortTitle,
  title,
  ...payment
}: PaymentSheetProps) => {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const close = useCloseUnlessPaying(onClose);
  const isWide = useWidth({ breakpoints: BREAKPOINTS }).breakpoint === "DESKTOP";
  const headerProps = {
    backgroundColor: getThemeColor({ key: "header", theme }),
    right: (
      <PaymentMethodSubmit
        {...payment}
        // Prevents a second payment while the sheet closes.
        isDisabled={!isOpen}
        size="CONDENSED"
      />
    ),
  };
  const cards = (
    <KeyboardForm contentContainerStyle={styles.cards} pointerEvents={isOpen ? "auto" : "none"}>
      <PaymentMethodSelection isSending={isSending} useAsDefaultPayment />
    </KeyboardForm>
  );
  if (isWide) {
    return (
      <BottomSheet isVisible={isOpen} onHide={close} style={styles.sheet} title={title}>
        <Header
          {...headerProps}
          left={
            <Touchable onPress={close} style={styles.cancelArea}>
              <Text style={styles.cancel}>Cancel</Text>
            </Touchable>
          }
          title={title}
        />
        {cards}
      </BottomSheet>
    );
  }
  return (
    <BottomSheet
      isVisible={isOpen}
      onHide={close}
      style={[styles.panel, { paddingTop: topPadding({ insets }) }]}
      title={shortTitle ?? title}
    >
      <Header
        {...headerProps}
        left={<CloseButton onPress={close} />}
        title={
          <Text role="heading" style={styles.title}>
            {shortTitle ?? title}
          </Text>
        }
      />
      {cards}
    </BottomSheet>
  );
};
