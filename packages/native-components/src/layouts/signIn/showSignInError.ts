import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { isRejected } from "../../graphql";

/** The messages for errors that contain `phrase`. If several entries match, the first one is used. */
export type RejectionTexts = readonly (readonly [phrase: string, text: string, advice?: string])[];

type SignInErrorOptions = {
  error?: ErrorLike;
  /** Used to hide the error if the user has already left the screen. */
  navigation: { isFocused: () => boolean };
  rejectionTexts?: RejectionTexts;
  /** The message if the server rejected the request, and none of `rejectionTexts` matches. */
  otherRejectionTexts?: readonly [text: string, advice?: string];
};

const UNKNOWN_ERROR_TEXTS = ["Something went wrong", "Please try again."] as const;

export const showSignInError = ({
  error,
  navigation,
  otherRejectionTexts = UNKNOWN_ERROR_TEXTS,
  rejectionTexts = [],
}: SignInErrorOptions): void => {
  if (!navigation.isFocused()) return;
  const [, ...matchingTexts] = rejectionTexts.find(([phrase]) => error?.message.includes(phrase)) ?? [];
  const generalTexts = error && isRejected(error) ? otherRejectionTexts : UNKNOWN_ERROR_TEXTS;
  const [text, advice] = matchingTexts.length ? matchingTexts : generalTexts;
  alert(text, advice);
};
