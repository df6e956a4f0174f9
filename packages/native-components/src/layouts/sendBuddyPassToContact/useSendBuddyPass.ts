import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { graphql, useSendMutation } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";
import { tellFailure } from "../../utilities/failures";
import { createLostRequest, sendAndCheck } from "../../utilities/lostAnswers";

const sendBuddyPassMutation = graphql(`
  mutation sendBuddyPass($input: SendBuddyPassInput!) {
    sendBuddyPass(input: $input) { id }
  }
`);

/** A pass whose answer never came: nobody knows yet whether it was sent. */
type LostPass = { countBefore: number; phoneNumber: string };

type Member = { readonly remainingBuddyPassCount: number | null };

type Options = {
  goBack: () => void;
  /** Asks the server how many passes are left. */
  refetch: () => Promise<{ data?: { user: Member | null }; error?: ErrorLike }>;
  userId: number | null;
};

const tellRefusal = (error?: ErrorLike): void => {
  const hasPlan = error?.message.includes("already has a quorvale subscription");
  tellFailure(
    error,
    hasPlan ? "This person already has a quorvale subscription. Please choose someone else" : undefined,
    "",
  );
};

/** Sends one pass for one press. Whoever presses again because the answer got lost sends no second one. */
export const useSendBuddyPass = ({ goBack, refetch, userId }: Options) => {
  const [sendBuddyPass] = useSendMutation(sendBuddyPassMutation);
  return useOnePress(async (phoneNumber: string) => {
    const latest = await refetch();
    const countBefore = latest.data?.user?.remainingBuddyPassCount;
    // Without it nobody could tell later whether a pass went out whose answer got lost.
    if (latest.error || countBefore == null) return tellRefusal(latest.error);
    const request = createLostRequest<LostPass>(`@BuddyPass:lost:${userId}`);
    const lost = await request.read();
    if (lost?.phoneNumber === phoneNumber && countBefore < lost.countBefore) {
      await request.forget();
    } else {
      const { error } = await request.send({ countBefore, phoneNumber }, () =>
        sendAndCheck({
          getIsDone: (member: Member) => (member.remainingBuddyPassCount ?? countBefore) < countBefore,
          refetch,
          send: () => sendBuddyPass({ input: { phoneNumber } }),
        }),
      );
      if (error) return tellRefusal(error);
      void refetch();
    }
    alert(
      "Buddy Pass On Its Way",
      "We sent the buddy pass to your friend. They can use the pass in the Quorvale mobile app.",
      [{ onPress: goBack, text: "OK" }],
      { cancelable: false },
    );
  });
};
