/*
 * Lays out the payment modal: a close button, scrolling content with the class and the payment
 * methods, and a footer with the consent box and the pay button. It holds no state of its own. The
 * class, the consent and the payment flags come in as props, and presses go back out through
 * callbacks. The modal's height decides how tight the spacing is and whether the waiver's button
 * sits in the footer or in the scrolling content.
 */
import { KeyboardForm } from "@quorvale/device";
import { useWidth } from "@quorvale/hooks";
import dayjs from "dayjs";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { QUORVALE_LINKS } from "../../../constants";
import { useIsPast } from "../../../hooks/useIsPast";
import { generateOpenURL } from "../../../utilities/device";
import { getCityDistanceText } from "../../../utilities/places";
import { BREAKPOINTS, IS_NARROW_SCREEN } from "../../../utilities/platform";
import { formatDropInPrice } from "../../../utilities/prices";
import { bottomPadding, topPadding } from "../../../utilities/safeArea";
import { CheckboxRow } from "../../checkboxRow";
import { IconButton } from "../../iconButton";
import { LoadError } from "../../loadError";
import { LoadingBox } from "../../loadingBox";
import { getModalHeight, MAX_MODAL_HEIGHT } from "../../multiStepModal";
import { OutlinedButton } from "../../outlinedButton";
import { PaymentMethodSelection } from "../../paymentMethodSelection";
import { PaymentMethodSubmit } from "../../paymentMethodSubmit";
import { Text } from "../../text";
import { stylesheets } from "./PayDropInFee.styles";
import { getPurchaseState, type PurchasedClass } from "./PayDropInFee.utils";
import { PurchaseTermsFootnote } from "./PurchaseTermsFootnote";
import { RefundLine } from "./RefundLine";

type PayDropInFeeProps = {
  hasAgreedToTerms: boolean;
  /** Whether the class couldn't be loaded. */
  hasFailed: boolean;
  /** True from the press on the pay button until the outcome of the payment is known. */
  isPaying: boolean;
  /** True only while the purchase request itself is in flight. */
  isPurchasing: boolean;
  /**
   * Runs on the close button and also after a successful payment, as `onSuccess` of the pay
   * button.
   */
  onClose: () => void;
  /**
   * Checks the offer before the payment. Like `onPurchase`, it is missing until the class has
   * loaded, and the pay button is disabled for that time.
   */
  onVerifyOffer: ComponentProps<typeof PaymentMethodSubmit>["validationCallback"];
  onPurchase: ComponentProps<typeof PaymentMethodSubmit>["submitPayment"];
  /** Undefined until the class has loaded. */
  purchasedClass?: PurchasedClass | null;
  toggleHasAgreedToTerms: () => void;
};

/**
 * These styles can be used directly. The ones under `template` need a theme, which the footnote
 * applies itself.
 */
const { main: styles } = stylesheets;

/**
 * The height in points that the modal needs to show everything. In a lower modal, the footer would cover the
 * purchase terms.
 */
const MIN_HEIGHT = 790;

/**
 * Takes the class's fields as props. A missing start time or place drops its line, and `startTime`
 * is in Unix seconds.
 */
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
          {getCityDistanceText(googlePlace)}
        </Text>
      )}
      <RefundLine {...purchasedClass} />
    </>
  );
};

/**
 * A class that is present wins over `hasFailed`: its details stay visible, and the error shows
 * only if there is no class at all. With neither a class nor a failure, a placeholder fills the
 * gap.
 */
export const PayDropInFee = ({
  hasAgreedToTerms,
  hasFailed,
  isPaying,
  isPurchasing,
  onClose,
  onVerifyOffer,
  onPurchase,
  purchasedClass,
  toggleHasAgreedToTerms,
}: PayDropInFeeProps) => {
  const insets = useSafeAreaInsets();
  // The safe-area paddings become margins of the whole screen, so they reduce the height that is
  // left for the content.
  const margins = { marginBottom: bottomPadding({ insets }), marginTop: topPadding({ insets }) };
  const { breakpoint } = useWidth({ breakpoints: BREAKPOINTS });
  const height = getModalHeight({ breakpoint });
  // Compares the height that is left between the margins. A modal of 820 points with margins of 20
  // and 34 leaves 766, which is below 790 and therefore short. One of 850 leaves 796 and isn't.
  const isShort = height - margins.marginBottom - margins.marginTop < MIN_HEIGHT;
  // On wide screens, keep the waiver's button in the footer. Nobody would scroll down to find it, because the
  // modal looks complete.
  const isWaiverInFooter = !isShort || (breakpoint === "DESKTOP" && height === MAX_MODAL_HEIGHT);
  // Passed on to `getPurchaseState`, which would otherwise read the clock itself during the
  // render.
  const isOver = useIsPast(purchasedClass?.endTime);
  // Without a class this stays empty. The pay button then says "Purchase class" and is disabled,
  // because `isOnSale` is missing.
  const purchaseState = purchasedClass && getPurchaseState(purchasedClass, isOver);
  // Rendered in exactly one of two places: in the footer, or after the purchase terms at the end
  // of the scrolling content.
  const waiverButton = (
    <OutlinedButton onPress={generateOpenURL({ url: QUORVALE_LINKS.WAIVER })}>
      View Liability Waiver
    </OutlinedButton>
  );
  // `isPaying` disables the close button and changes the pay button's text until the outcome is
  // known. `isPurchasing` covers a shorter time and goes only to the payment methods.
  return (
    <View style={[styles.screen, margins]}>
      <View style={styles.close}>
        <IconButton aria-label="Close" icon="close" isDisabled={isPaying} onPress={onClose} type="OUTLINED" />
      </View>
      <KeyboardForm
        contentContainerStyle={[styles.scrollContent, isShort && styles.scrollContentShort]}
        footer={
          <View style={styles.footer}>
            <CheckboxRow
              isChecked={hasAgreedToTerms}
              label="I have read the release of liability waiver and agree to its terms"
              onPress={toggleHasAgreedToTerms}
            />
            {isWaiverInFooter && waiverButton}
            <PaymentMethodSubmit
              buttonText={isPaying ? "Purchasing..." : (purchaseState?.text ?? "Purchase class")}
              isDisabled={!hasAgreedToTerms || !purchaseState?.isOnSale}
              onSuccess={onClose}
              // On narrow screens, a larger button would cut off the price.
              size={IS_NARROW_SCREEN ? "CONDENSED" : undefined}
              submitPayment={onPurchase}
              validationCallback={onVerifyOffer}
            />
          </View>
        }
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
      >
        <Text role="heading" size="subtitle1" style={styles.centered}>
          Purchase this class before adding it to your schedule.
        </Text>
        {purchasedClass && <ClassDetails {...purchasedClass} />}
        {!purchasedClass &&
          (hasFailed ? (
            <LoadError isSmall style={styles.loadError} />
          ) : (
            <LoadingBox style={styles.loadingText} />
          ))}
        <PaymentMethodSelection isSending={isPurchasing} useAsDefaultPayment />
        {purchasedClass && <PurchaseTermsFootnote price={formatDropInPrice(purchasedClass)} />}
        {!isWaiverInFooter && <View style={styles.waiver}>{waiverButton}</View>}
      </KeyboardForm>
    </View>
  );
};
