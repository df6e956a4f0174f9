import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { isRejected, type MutationOutcome, type ResultOf, type VariablesOf } from "../../../graphql";
import { getCardDeclineText } from "../../../utilities/plans";
import type { GuestBookingParams } from "../GuestBookingModal.types";
import type { purchaseClassAsGuestMutation } from "./BookEventNoAuth.operations";

type PurchaseInput = VariablesOf<typeof purchaseClassAsGuestMutation>["input"];

/** The guest's details, as typed into the form. */
export type Guest = Pick<PurchaseInput, "email" | "firstname" | "lastname" | "phoneNumber">;

export const EMPTY_GUEST: Guest = { email: "", firstname: "", lastname: "", phoneNumber: "" };

type GuestForm = { guest: Guest; hasAgreedToTerms: boolean; newCardIsValid: boolean };

/**
 * Returns an error if something is missing, otherwise null. Only the server checks whether the guest's
 * details are valid.
 */
export const validateGuestForm = ({ guest, hasAgreedToTerms, newCardIsValid }: GuestForm): string | null => {
  if (!guest.email.trim()) return "Email is required";
  if (!guest.phoneNumber.trim()) return "Phone number is required";
  if (!guest.firstname.trim()) return "Firstname is required";
  if (!guest.lastname.trim()) return "Lastname is required";
  if (!newCardIsValid) return "Invalid credit card entered";
  return hasAgreedToTerms ? null : "Terms and conditions box not checked";
};

/** Phrases from the server's error messages, each with the text that the guest sees instead. */
const REJECTION_TEXTS = [
  ["Invalid phoneNumber provided", "Invalid phone number provided"],
  ["Invalid firstname provided", "Invalid firstname provided"],
  ["Invalid lastname provided", "Invalid lastname provided"],
  ["Invalid email provided", "Invalid email provided"],
  ["Firstname is too long", "Firstname is too long"],
  ["Lastname is too long", "Lastname is too long"],
  ["class is already full", "This class is full"],
] as const;

const getPurchaseRejectionText = (error: ErrorLike): string =>
  REJECTION_TEXTS.find(([phrase]) => error.message.includes(phrase))?.[1] ??
  getCardDeclineText(error) ??
  "Something went wrong";

/**
 * The prompt before a second payment if the outcome of the first one is unknown. It explains the problem
 * again, because the guest may have closed the app before seeing a warning.
 */
export const UNCONFIRMED_PAYMENT_PROMPT = [
  "Your last booking may have gone through",
  "We never received confirmation of your last payment. Please check your card for a recent charge before you pay again.",
  "Pay Again",
] as const;

type PurchaseOptions = {
  input: Omit<PurchaseInput, "paymentMethodId">;
  onBooked: (booking: GuestBookingParams) => void;
  onClose: () => void;
  purchaseClassAsGuest: (variables: {
    input: PurchaseInput;
  }) => Promise<MutationOutcome<ResultOf<typeof purchaseClassAsGuestMutation>>>;
  showError: (text: string) => void;
};

/**
 * Makes a function that buys a spot in the class. If the server rejects the purchase, the form stays open for
 * corrections.
 */
export const generateOnPurchase =
  ({ input, onBooked, onClose, purchaseClassAsGuest, showError }: PurchaseOptions) =>
  async (paymentMethodId: string) => {
    const { error, record } = await purchaseClassAsGuest({ input: { ...input, paymentMethodId } });
    if (record) {
      onBooked({
        isAnonymous: record.user?.isAnonymous ?? false,
        phoneNumber: input.phoneNumber,
        shouldCreateAccount: input.shouldSendVerificationCode,
        userId: record.user?.id,
      });
    } else if (isRejected(error)) {
      showError(getPurchaseRejectionText(error));
    } else {
      // Close the form, because the guest may already have paid. Another press on the button could charge
      // them twice.
      alert(
        "We’re not sure if your spot was booked",
        "Your card may still have been charged. Please check it for a recent charge before you try again.",
        [{ text: "OK", onPress: onClose }],
        { cancelable: false },
      );
    }
    return { error };
  };
