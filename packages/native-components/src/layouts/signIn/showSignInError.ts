import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";

/** What the person reads for a refusal of the server that contains the phrase. The first one that fits wins. */
export type RejectionTexts = readonly (readonly [phrase: string, text: string, advice?: string])[];

type SignInErrorOptions = {
  error?: ErrorLike;
  /** Whoever has left the screen meanwhile isn't told any more. */
  navigation: { isFocused: () => boolean };
  rejectionTexts: RejectionTexts;
};

export const showSignInError = ({ error, navigation, rejectionTexts }: SignInErrorOptions): void => {
  if (!navigation.isFocused()) return;
  const rejection = rejectionTexts.find(([phrase]) => error?.message.includes(phrase));
  const [, text, advice] = rejection ?? ["", "Something went wrong", "Please try again."];
  alert(text, advice);
};
