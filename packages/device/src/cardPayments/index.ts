import { settings } from "../settings";
import { createLazyView } from "../views";
import type { CardFieldProps } from "./types";

export type { CardFieldHandle, CardFieldProps } from "./types";

export const CardField = createLazyView<CardFieldProps>(async () => {
  if (!settings.STRIPE_KEY) return (await import("./MissingKeyNotice")).MissingKeyNotice;
  const { initStripe } = await import("@stripe/stripe-react-native");
  await initStripe({
    merchantIdentifier: settings.STRIPE_MERCHANT_ID,
    publishableKey: settings.STRIPE_KEY,
  });
  return (await import("./PhoneCardField")).PhoneCardField;
});
