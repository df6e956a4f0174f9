import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";

/** Messages for errors that contain a given phrase. If several phrases match, the first entry is used. */
export type RejectionTexts = readonly (readonly [phrase: string, text: string, advice?: string])[];

type SignInErrorOptions = {
  error?: ErrorLike;
  /** Tells whether the user is still on the screen. If they have left it, no error is shown. */
  navigation: { isFocused: () => boolean };
  rejectionTexts: RejectionTexts;
};

export const showSignInError = ({ error, navigation, rejectionTexts }: SignInErrorOptions): void => {
  if (!navigation.isFocused()) return;
  const rejection = rejectionTexts.find(([phrase]) => error?.message.includes(phrase));
  const [, text, advice] = rejection ?? ["", "Something went wrong", "Please try again."];
  alert(text, advice);
};
