import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { useRef } from "react";
import { GRAPHQL_ERROR, graphql, SessionEnded, useSendMutation } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";

const sendBuddyPassMutation = graphql(`
  mutation sendBuddyPass($input: SendBuddyPassInput!) {
    sendBuddyPass(input: $input) { id }
  }
`);

/** A pass whose answer never came: nobody knows yet whether it was sent. */
type LostPass = { countBefore: number; phoneNumber: string };

type Options = {
  countRemaining: number | undefined;
  goBack: () => void;
  refetchCount: () => Promise<number | null | undefined>;
};

const tellFailure = (error: ErrorLike): void => {
  if (error instanceof SessionEnded) return;
  alert(
    error.message.includes("already has a quorvale subscription")
      ? "This person already has a quorvale subscription. Please choose someone else"
      : "Something went wrong",
  );
};

/** Sends one pass for one press. Whoever presses again because the answer got lost sends no second one. */
export const useSendBuddyPass = ({ countRemaining, goBack, refetchCount }: Options) => {
  const [sendBuddyPass] = useSendMutation(sendBuddyPassMutation);
  const lost = useRef<LostPass | null>(null);

  const findLost = async (phoneNumber: string): Promise<boolean> => {
    if (lost.current?.phoneNumber !== phoneNumber) return false;
    const { countBefore } = lost.current;
    return ((await refetchCount()) ?? countBefore) < countBefore;
  };
  return useOnePress(async (phoneNumber: string) => {
    if (!(await findLost(phoneNumber))) {
      const { error } = await sendBuddyPass({ input: { phoneNumber } });
      const isLost = error && !error.message.startsWith(GRAPHQL_ERROR);
      lost.current = isLost ? { countBefore: countRemaining ?? 0, phoneNumber } : null;
      void refetchCount();
      if (error) return tellFailure(error);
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
