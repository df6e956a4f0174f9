import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";

/** What the person reads for a refusal of the server that contains the phrase. The first one that fits wins. */
export type Refusals = readonly (readonly [phrase: string, text: string])[];

type Failure = {
  error?: ErrorLike;
  /** Whoever has left the screen meanwhile isn't told any more. */
  navigation: { isFocused: () => boolean };
  refusals?: Refusals;
  /** What to do when nobody knows what went wrong. */
  advice?: string;
};

export const showFailure = ({
  advice = "Please try again.",
  error,
  navigation,
  refusals = [],
}: Failure): void => {
  if (!navigation.isFocused()) return;
  const refusal = refusals.find(([phrase]) => error?.message.includes(phrase));
  if (refusal) alert(refusal[1]);
  else alert("Something went wrong", advice);
};
