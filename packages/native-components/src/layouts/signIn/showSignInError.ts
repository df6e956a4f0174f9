import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";

/** The messages for errors that contain `phrase`. If several entries match, the first one is used. */
export type RejectionTexts = readonly (readonly [phrase: string, text: string, advice?: string])[];

type SignInErrorOptions = {
  error?: ErrorLike;
  /** Used to hide the error if the user has already left the screen. */
  navigation: { isFocused: () => boolean };
  rejectionTexts: RejectionTexts;
};

export const showSignInError = ({ error, navigation, rejectionTexts }: SignInErrorOptions): void => {
  if (!navigation.isFocused()) return;
  const rejection = rejectionTexts.find(([phrase]) => error?.message.includes(phrase));
  const [, text, advice] = rejection ?? ["", "Something went wrong", "Please try again."];
  alert(text, advice);
};
