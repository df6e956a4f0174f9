/*
 * Shows the payment methods in a bottom sheet, with the submit button in its header. The header's
 * shared props and the list of cards are built once and then placed in one of two layouts, which
 * differ in title, closing control and sheet style. Dismissing the sheet goes through `close`,
 * while a successful submit calls `onClose` directly.
 */
import { useWidth } from "@quorvale/hooks";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BottomSheet } from "../../../components/bottomSheet";
import { CloseButton } from "../../../components/closeButton";
import { Header } from "../../../components/header";
import { PaymentMethodSelection } from "../../../components/paymentMethodSelection";
import { PaymentMethodSubmit } from "../../../components/paymentMethodSubmit";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useCloseUnlessPaying } from "../../../context/paymentMethodSelection";
import { withTheme } from "../../../hooks/withTheme";
import { BREAKPOINTS } from "../../../utilities/platform";
import { topPadding } from "../../../utilities/safeArea";
import { getThemeColor, type Theme } from "../../../utilities/theme";
import { styles } from "./PaymentCardModal.styles";

type PaymentCardModalProps = { isOpen: boolean; onClose: () => void; theme?: Theme };

/** Changes the card that the member's plans are paid with. A wide window shows it as a sheet. */
const PaymentCardModalView = ({ isOpen, onClose, theme }: PaymentCardModalProps) => {
  const insets = useSafeAreaInsets();
  // Wraps `onClose` for the closing control and for `onHide`, so that both ways of dismissing the
  // sheet behave alike. A new closing control has to use `close` too.
  const close = useCloseUnlessPaying(onClose);
  const isWide = useWidth({ breakpoints: BREAKPOINTS }).breakpoint === "DESKTOP";
  // Both layouts spread these props and add their own `left` and `title`.
  const headerProps = {
    backgroundColor: getThemeColor({ key: "header", theme }),
    right: (
      <PaymentMethodSubmit
        buttonText="Submit"
        // While the window slides away after its success, it takes no press.
        isLoading={!isOpen}
        onSuccess={onClose}
        size={PaymentMethodSubmit.SIZES.condensed}
      />
    ),
  };
  // While the sheet is closed or sliding away, the list takes no touches, just as the submit
  // button takes no press. With "handled", a tap on a control works at once while the keyboard is
  // open, instead of only hiding the keyboard.
  const cards = (
    <ScrollView
      contentContainerStyle={styles.cards}
      keyboardShouldPersistTaps="handled"
      pointerEvents={isOpen ? "auto" : "none"}
    >
      <PaymentMethodSelection useAsDefaultPayment />
    </ScrollView>
  );
  if (isWide) {
    return (
      <BottomSheet isVisible={isOpen} onHide={close} style={styles.sheet}>
        <Header
          {...headerProps}
          left={
            <Touchable onPress={close} style={styles.cancelArea}>
              <Text style={styles.cancel}>Cancel</Text>
            </Touchable>
          }
          title="Update Payment Method"
        />
        {cards}
      </BottomSheet>
    );
  }
  // The panel fills the whole window, so it needs padding for the safe area at the top. The wide
  // sheet is limited to 90% of the height and does without.
  return (
    <BottomSheet
      isVisible={isOpen}
      onHide={close}
      style={[styles.panel, { paddingTop: topPadding({ insets }) }]}
    >
      <Header
        {...headerProps}
        left={<CloseButton onPress={close} />}
        title={
          <Text role="heading" style={styles.title}>
            Update Card
          </Text>
        }
      />
      {cards}
    </BottomSheet>
  );
};

export const PaymentCardModal = withTheme(PaymentCardModalView);
