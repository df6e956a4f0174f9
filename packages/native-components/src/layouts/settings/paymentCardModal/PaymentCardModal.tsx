import { useWidth } from "@quorvale/hooks";
import { Modal, ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BottomSheet } from "../../../components/bottomSheet";
import { CloseButton } from "../../../components/closeButton";
import { Header } from "../../../components/header";
import { PaymentMethodSelection } from "../../../components/paymentMethodSelection";
import { PaymentMethodSubmit } from "../../../components/paymentMethodSubmit";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { withTheme } from "../../../hooks/withTheme";
import { BREAKPOINTS } from "../../../utilities/platform";
import { topPadding } from "../../../utilities/safeArea";
import { getThemeColor, getThemeStyles, type Theme } from "../../../utilities/theme";
import { stylesheets } from "./PaymentCardModal.styles";

type PaymentCardModalProps = { isOpen: boolean; onClose: () => void; theme?: Theme };

const { main: styles } = stylesheets;

/** Changes the card that the member's plans are paid with. A wide window shows it as a sheet. */
const PaymentCardModalView = ({ isOpen, onClose, theme }: PaymentCardModalProps) => {
  const insets = useSafeAreaInsets();
  const isWide = useWidth({ breakpoints: BREAKPOINTS }).breakpoint === "DESKTOP";
  const headerProps = {
    backgroundColor: getThemeColor({ key: "header", theme }),
    right: (
      <PaymentMethodSubmit
        buttonText="Submit"
        onSuccess={onClose}
        size={PaymentMethodSubmit.SIZES.condensed}
      />
    ),
  };
  const cards = (
    <ScrollView contentContainerStyle={styles.cards}>
      <PaymentMethodSelection useAsDefaultPayment />
    </ScrollView>
  );
  if (isWide) {
    return (
      <BottomSheet isVisible={isOpen} onHide={onClose} style={styles.sheet}>
        <Header
          {...headerProps}
          left={
            <Touchable onPress={onClose} style={styles.cancelArea}>
              <Text style={styles.cancel}>Cancel</Text>
            </Touchable>
          }
          title="Update Payment Method"
        />
        {cards}
      </BottomSheet>
    );
  }
  return (
    <Modal animationType="slide" onRequestClose={onClose} transparent visible={isOpen}>
      <View
        style={getThemeStyles({
          styleKeys: "panel",
          stylesheets,
          theme,
          custom: { paddingTop: topPadding({ insets }) },
        })}
      >
        <Header
          {...headerProps}
          left={<CloseButton onPress={onClose} />}
          title={
            <Text role="heading" style={styles.title}>
              Update Card
            </Text>
          }
        />
        {cards}
      </View>
    </Modal>
  );
};

export const PaymentCardModal = withTheme(PaymentCardModalView);
