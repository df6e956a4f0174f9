import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";

/** The messages for errors that contain the given phrase. The first match is used. */
export type RejectionTexts = readonly (readonly [phrase: string, text: string, advice?: string])[];

type SignInErrorOptions = {
  error?: ErrorLike;
  /** No error is shown if the user has left the screen in the meantime. */
  navigation: { isFocused: () => boolean };
  rejectionTexts: RejectionTexts;
};

export const showSignInError = ({ error, navigation, rejectionTexts }: SignInErrorOptions): void => {
  if (!navigation.isFocused()) return;
  const rejection = rejectionTexts.find(([phrase]) => error?.message.includes(phrase));
  const [, text, advice] = rejection ?? ["", "Something went wrong", "Please try again."];
  alert(text, advice);
};
