/*
 * Renders the venue pass screen, while its parent keeps the state and sends the requests. The
 * price, the perks and the link to the venues are shown to everyone. Below them, the subscription
 * decides between three sections: the current plan, a change of plan or a purchase. The dialogs
 * for success, cancellation and errors sit outside the form, and props decide when they are
 * visible.
 */
import { KeyboardForm } from "@quorvale/device";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Alert, ErrorAlert } from "../../components/alert";
import { AsyncContent } from "../../components/asyncContent";
import { BackButton } from "../../components/backButton";
import { Button } from "../../components/button";
import { Confirm } from "../../components/confirm";
import { ContainedButton } from "../../components/containedButton";
import { icons } from "../../components/icon/icons";
import { PaymentMethodSelection } from "../../components/paymentMethodSelection";
import { PaymentMethodSubmit } from "../../components/paymentMethodSubmit";
import { Rockwall } from "../../components/rockwall";
import { Text } from "../../components/text";
import type { RetainedData } from "../../hooks/useRetainedData";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { formatBillingDate } from "../../utilities/plans";
import { SCREEN_PADDING } from "../../utilities/platform";
import { topPadding } from "../../utilities/safeArea";
import type { MemberSubscription } from "./TesvaraVenuePass.operations";
import { HERO_HEIGHT, stylesheets } from "./TesvaraVenuePass.styles";
import { OTHER_PLAN_TEXT } from "./TesvaraVenuePass.utils";

/**
 * The payment callbacks take their types from `PaymentMethodSubmit`, because they are passed on to
 * it unchanged.
 */
type TesvaraVenuePassProps = Pick<RetainedData<unknown>, "hasFailed" | "isLoading"> &
  Pick<
    ComponentProps<typeof PaymentMethodSubmit>,
    "onError" | "onSuccess" | "submitPayment" | "validationCallback"
  > & {
    billingText: string;
    /** The error message, or null if there is none. */
    errorText: string | null;
    /**
     * Disables the Current Plan button, so it can't open the confirmation again while a
     * cancellation is running.
     */
    isCancelling: boolean;
    isCancelModalOpen: boolean;
    isSuccessModalOpen: boolean;
    navigation: Navigation;
    /**
     * Runs when the member confirms the cancellation. Dismissing the confirmation calls
     * `onCloseCancel` instead, and the plan stays.
     */
    onCancel: () => void;
    onCloseCancel: () => void;
    onCloseError: () => void;
    onCloseSuccess: () => void;
    /**
     * Runs for the OK button of the success dialog, separately from `onCloseSuccess`, so that OK
     * can do more than close it.
     */
    onPressOK: () => void;
    openCancel: () => void;
    /** Only set for guests, who need an account before they can store a card. */
    signIn?: () => void;
    /**
     * Null and undefined both lead to the purchase section. A subscription without venue access
     * leads to the change section.
     */
    subscription?: MemberSubscription | null;
  };

/**
 * Shared by the guest's login button and the member's pay button, so both read the same.
 */
const PURCHASE = "Purchase Venue Pass";

/**
 * Each text also serves as its React key, so no two entries may be equal.
 */
const PERKS = [
  "• Unlimited visits to Elite venues",
  "• 5 monthly visits to all venues",
  "• 3 monthly buddy passes",
];

/**
 * `terms` is renamed because the component has a constant of that name. Without the new name, that
 * constant would refer to itself while it is being created, which throws an error.
 */
const {
  back,
  content,
  currentPlan,
  description,
  ends,
  explore,
  otherPlan,
  perks,
  price,
  purchase,
  renewal,
  terms: termsStyle,
} = stylesheets.main;

export const TesvaraVenuePass = ({
  billingText,
  errorText,
  hasFailed,
  isCancelling,
  isCancelModalOpen,
  isLoading,
  isSuccessModalOpen,
  navigation,
  onCancel,
  onCloseCancel,
  onCloseError,
  onCloseSuccess,
  onPressOK,
  openCancel,
  signIn,
  subscription,
  ...payment
}: TesvaraVenuePassProps) => {
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  // Without a subscription, the empty object leaves all three values undefined instead of throwing
  // an error. `hasVenueAccess` is then falsy, as the choice of section below expects.
  const { cancelsAtPeriodEnd, hasVenueAccess, nextBillingDate } = subscription ?? {};
  const date = formatBillingDate(nextBillingDate);
  // If the date is "May 1", this gives "Renews on May 1", or "Cancels on May 1" if the plan stops
  // at the end of its period. Without a date, only the first word remains.
  const renewalText = `${cancelsAtPeriodEnd ? "Cancels" : "Renews"}${date ? ` on ${date}` : ""}`;
  // Used in both the purchase section and the current section. `billingText` has to end as a full
  // sentence, because more sentences follow it directly.
  const terms = (
    <Text size="footnote" style={termsStyle}>
      {`${billingText} Cancel at anytime. By purchasing this venue access pass, you’re agreeing to Quorvale’s Terms of Use and Privacy Policy.`}
    </Text>
  );
  // Guests can't store a card, so they get no card selection and their button starts the login.
  // For members, `payment` holds the props that were not destructured above: the two outcome
  // callbacks, the validation and the payment itself.
  const purchaseSection = (
    <View style={purchase}>
      {!signIn && <PaymentMethodSelection useAsDefaultPayment />}
      {terms}
      {signIn ? (
        <ContainedButton onPress={signIn}>{PURCHASE}</ContainedButton>
      ) : (
        <PaymentMethodSubmit {...payment} buttonText={PURCHASE} isDefaultCardCharged />
      )}
    </View>
  );
  // For members whose active plan lacks venue access. Nothing is bought here: the button opens the
  // Subscription screen and passes the name of the plan along.
  const changeSection = (
    <>
      <Text size="body2" style={otherPlan}>
        {OTHER_PLAN_TEXT}
      </Text>
      <ContainedButton
        onPress={generateGoToRoute({
          navigation,
          params: { planName: "VIRTUAL_PLUS_VENUE" },
          routeName: "Subscription",
        })}
      >
        Change Plan
      </ContainedButton>
    </>
  );
  // The Current Plan button is also the way to cancel, since pressing it opens the confirmation.
  // Once the plan is set to end, the button is disabled and the renewal text takes the color of
  // `ends`.
  const currentSection = (
    <>
      <Button
        color="blue"
        containerStyle={currentPlan}
        disabled={isCancelling || cancelsAtPeriodEnd}
        onPress={openCancel}
        prependImage={icons.check}
        size="large"
      >
        Current Plan
      </Button>
      <Text size="body2" style={[renewal, cancelsAtPeriodEnd && ends]}>
        {renewalText}
      </Text>
      {terms}
    </>
  );
  // A failed load is ignored for guests, because the login button works without member data.
  // `hasVenueAccess` has to be tested before `subscription`: a venue pass is a subscription too,
  // so its owner would otherwise be told to change plans. In `Confirm`, the names are easy to mix
  // up: its `onCancel` only closes the dialog, while its `onConfirm` cancels the plan. The bottom
  // inset is added to the padding so that the last button can stay clear of the system area.
  return (
    <View style={themed("screen")}>
      <KeyboardForm contentContainerStyle={[content, { paddingBottom: insets.bottom + SCREEN_PADDING * 2 }]}>
        <Rockwall height={HERO_HEIGHT} />
        <Text role="heading" size="title2" style={stylesheets.main.title}>
          Tesvara Venue Pass
        </Text>
        <Text size="subtitle1" style={price}>
          $80/mo
        </Text>
        <Text size="body2" style={description}>
          Visit over 100 fitness and entertainment venues in the state of Tesvara with this single monthly
          plan.
        </Text>
        <View style={perks}>
          {PERKS.map((perk) => (
            <Text key={perk} size="body2">
              {perk}
            </Text>
          ))}
        </View>
        <Button
          appendImage={icons.chevronRight}
          color="transparent"
          containerStyle={explore}
          onPress={generateGoToRoute({ navigation, routeName: "Venues" })}
          size="large"
        >
          Explore venues
        </Button>
        <AsyncContent hasFailed={!signIn && hasFailed} isLoading={isLoading} isSmall>
          {hasVenueAccess ? currentSection : subscription ? changeSection : purchaseSection}
        </AsyncContent>
      </KeyboardForm>
      <BackButton
        backupRouteName="Settings"
        showOverlay
        style={[back, { top: topPadding({ insets }) + SCREEN_PADDING }]}
      />
      <Alert
        messageText="You now have access to over 100 fitness and entertainment venues in Tesvara. Manage this subscription in settings."
        onCloseAlert={onCloseSuccess}
        onPressOK={onPressOK}
        titleText="Congrats! You've purchased the Tesvara Venue Pass"
        visible={isSuccessModalOpen}
      />
      <Confirm
        buttonDirection={Confirm.BUTTON_DIRECTIONS.row}
        messageText={`You'll no longer have access to our affiliated Tesvara venues after ${date ?? "the last day of your billing period"}`}
        onCancel={onCloseCancel}
        onCloseConfirm={onCloseCancel}
        onConfirm={onCancel}
        titleText="Cancel your Tesvara Venue Pass subscription?"
        visible={isCancelModalOpen}
      />
      <ErrorAlert onClose={onCloseError} text={errorText} />
    </View>
  );
};
