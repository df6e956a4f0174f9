import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { useRef } from "react";
import { graphql, isRefused, useSendMutation } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";
import { tellFailure } from "../../utilities/failures";

const sendBuddyPassMutation = graphql(`
  mutation sendBuddyPass($input: SendBuddyPassInput!) {
    sendBuddyPass(input: $input) { id }
  }
`);

/** A pass whose answer never came: nobody knows yet whether it was sent. */
type LostPass = { countBefore: number; phoneNumber: string };

type Options = { goBack: () => void; refetchCount: () => Promise<number | null> };

const tellRefusal = (error?: ErrorLike): void => {
  const hasPlan = error?.message.includes("already has a quorvale subscription");
  tellFailure(
    error,
    hasPlan ? "This person already has a quorvale subscription. Please choose someone else" : undefined,
    "",
  );
};

/** Sends one pass for one press. Whoever presses again because the answer got lost sends no second one. */
export const useSendBuddyPass = ({ goBack, refetchCount }: Options) => {
  const [sendBuddyPass] = useSendMutation(sendBuddyPassMutation);
  const lost = useRef<LostPass | null>(null);
  return useOnePress(async (phoneNumber: string) => {
    const countBefore = await refetchCount();
    // Without it nobody could tell later whether a pass went out whose answer got lost.
    if (countBefore === null) return tellRefusal();
    const wasSent = lost.current?.phoneNumber === phoneNumber && countBefore < lost.current.countBefore;
    if (!wasSent) {
      const { error } = await sendBuddyPass({ input: { phoneNumber } });
      const isLost = error && !isRefused(error);
      lost.current = isLost ? { countBefore, phoneNumber } : null;
      void refetchCount();
      if (error) return tellRefusal(error);
    }
    lost.current = null;
    alert(
      "Buddy Pass On Its Way",
      "We sent the buddy pass to your friend. They can use the pass in the Quorvale mobile app.",
      [{ onPress: goBack, text: "OK" }],
      { cancelable: false },
    );
  });
};
