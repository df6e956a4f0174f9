import dayjs from "dayjs";
import type { ComponentProps } from "react";
import { KeyboardAvoidingView, ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { QUORVALE_LINKS } from "../../../constants";
import { generateOpenURL } from "../../../utilities/device";
import { getTownText } from "../../../utilities/places";
import { isIos, SCREEN_WIDTH } from "../../../utilities/platform";
import { getDropInPrice } from "../../../utilities/prices";
import { bottomPadding, topPadding } from "../../../utilities/safeArea";
import { IconButton } from "../../iconButton";
import { LoadingBox } from "../../loadingBox";
import { OutlinedButton } from "../../outlinedButton";
import { PaymentMethodSelection } from "../../paymentMethodSelection";
import { PaymentMethodSubmit } from "../../paymentMethodSubmit";
import { Text } from "../../text";
import { TickRow } from "../../tickRow";
import { Footnote } from "./Footnote";
import { stylesheets } from "./PayDropInFee.styles";
import type { PurchasedClass } from "./PayDropInFee.utils";
import { RefundLine } from "./RefundLine";

type PayDropInFeeProps = {
  hasAgreedToTerms: boolean;
  isPurchasing: boolean;
  onClose: () => void;
  onPurchase: ComponentProps<typeof PaymentMethodSubmit>["submitPayment"];
  /** Absent while it loads. */
  purchasedClass?: PurchasedClass | null;
  toggleHasAgreedToTerms: () => void;
};

const { main: styles } = stylesheets;

/** Below this width the pay button would cut off the price. */
const NARROW = 360;

const ClassDetails = (purchasedClass: PurchasedClass) => {
  const { googlePlace, name, startTime } = purchasedClass;
  return (
    <>
      <Text size="body1" style={styles.name}>
        {name}
      </Text>
      {startTime != null && (
        <Text size="body1" style={styles.detail}>
          {dayjs.unix(startTime).format("dddd, MMM DD [@] h:mm A")}
        </Text>
      )}
      {googlePlace && (
        <Text size="body1" style={styles.detail}>
          {getTownText(googlePlace)}
        </Text>
      )}
      <RefundLine {...purchasedClass} />
    </>
  );
};

export const PayDropInFee = ({
  hasAgreedToTerms,
  isPurchasing,
  onClose,
  onPurchase,
  purchasedClass,
  toggleHasAgreedToTerms,
}: PayDropInFeeProps) => {
  const insets = useSafeAreaInsets();
  const price = purchasedClass && getDropInPrice(purchasedClass);
  const action = purchasedClass?.isAttending ? "Purchased" : "Purchase class";
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isIos}
      style={[styles.screen, { marginBottom: bottomPadding({ insets }), marginTop: topPadding({ insets }) }]}
    >
      <IconButton
        aria-label="Close"
        icon="close"
        isDisabled={isPurchasing}
        onPress={onClose}
        type="OUTLINED"
      />
      <ScrollView
        contentContainerStyle={styles.scrollContent}
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
      >
        <Text role="heading" size="subtitle1" style={styles.centered}>
          Purchase this class before adding it to your schedule.
        </Text>
        {purchasedClass ? <ClassDetails {...purchasedClass} /> : <LoadingBox style={styles.loadingText} />}
        {isPurchasing ? (
          <LoadingBox style={styles.loadingCard} />
        ) : (
          <PaymentMethodSelection useAsDefaultPayment />
        )}
        {price && <Footnote price={price} />}
      </ScrollView>
      <View style={styles.footer}>
        <TickRow
          isTicked={hasAgreedToTerms}
          label="I have read the release of liability waiver and agree to its terms"
          onPress={toggleHasAgreedToTerms}
        />
        <OutlinedButton onPress={generateOpenURL({ url: QUORVALE_LINKS.WAIVER })}>
          View Liability Waiver
        </OutlinedButton>
        <PaymentMethodSubmit
          buttonText={isPurchasing ? "Purchasing..." : `${action}${price ? ` for ${price}` : ""}`}
          isDisabled={!hasAgreedToTerms || !onPurchase}
          onSuccess={onClose}
          size={SCREEN_WIDTH < NARROW ? PaymentMethodSubmit.SIZES.condensed : undefined}
          submitPayment={onPurchase}
        />
      </View>
    </KeyboardAvoidingView>
  );
};
