import { settings } from "../settings";
import { loadView } from "../views";
import { Notice } from "../views/Notice";
import type { CardFieldProps } from "./types";

export type {
  CardFieldHandle,
  CardFieldProps,
  CardTextStyle,
  PaymentMethodAnswer,
} from "./types";

const MissingKey = ({ style }: CardFieldProps) => (
  <Notice style={style} text="Card payments need the setting STRIPE_KEY." />
);

export const CardField = loadView<CardFieldProps>(async () => {
  if (!settings.STRIPE_KEY) return MissingKey;
  const { initStripe } = await import("@stripe/stripe-react-native");
  await initStripe({
    merchantIdentifier: settings.STRIPE_MERCHANT_ID,
    publishableKey: settings.STRIPE_KEY,
  });
  return (await import("./PhoneCardField")).PhoneCardField;
});
