import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { graphql, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../utilities/errors";
import {
  createUnconfirmedRequestStore,
  type SentRequest,
  sendOnce,
} from "../../utilities/unconfirmedRequests";

const sendBuddyPassMutation = graphql(`
  mutation sendBuddyPass($input: SendBuddyPassInput!) {
    sendBuddyPass(input: $input) { id }
  }
`);

type Member = { readonly remainingBuddyPassCount: number | null };

type Options = {
  goBack: () => void;
  /** Fetches the number of remaining passes from the server. */
  refetch: () => Promise<{ data?: { user: Member | null }; error?: ErrorLike }>;
  userId: number | null;
};

const getResendPrompt = (isDone: boolean): [string, string, string] => [
  isDone ? "Your last buddy pass was sent" : "Your last buddy pass may have been sent",
  isDone
    ? "We’ve only just received confirmation. Sending again will use another pass."
    : "We haven’t received confirmation yet. Sending again may use another pass.",
  "Send Again",
];

const showBuddyPassError = (error?: ErrorLike): void => {
  const hasPlan = error?.message.includes("already has a quorvale subscription");
  showErrorAlert(
    error,
    hasPlan ? "This person already has a quorvale subscription. Please choose someone else" : undefined,
    "",
  );
};

/**
 * Returns a function that sends a buddy pass. If the last response was lost, the function first checks
 * whether that pass was sent.
 */
export const useSendBuddyPass = ({ goBack, refetch, userId }: Options) => {
  const [sendBuddyPass] = useSendMutation(sendBuddyPassMutation);
  return useExclusiveAction(async (phoneNumber: string) => {
    const latest = await refetch();
    const countBefore = latest.data?.user?.remainingBuddyPassCount;
    // Doesn't send a pass while the number of remaining passes is unknown. If the response is lost, only a
    // lower number proves that the pass was sent.
    if (latest.error || countBefore == null) return showBuddyPassError(latest.error);
    const { error } = await sendOnce(phoneNumber, {
      outcomeCheck: {
        captureBefore: async () => countBefore,
        checkOutcome: async (_, count) => {
          const { data, error } = await refetch();
          const remaining = data?.user?.remainingBuddyPassCount;
          if (remaining == null || count === undefined) return { state: "unknown" };
          if (remaining < count) return { record: remaining, state: "done" };
          // After an error, `remaining` comes from the cache and proves nothing.
          return { state: error ? "unknown" : "not done" };
        },
      },
      getResendPrompt,
      request: createUnconfirmedRequestStore<SentRequest<string, number>>(`${userId}:BuddyPass`),
      send: async () => ({ error: (await sendBuddyPass({ input: { phoneNumber } })).error }),
      duplicateRisk: "cost",
    });
    if (error) return showBuddyPassError(error);
    void refetch();
    alert(
      "Buddy Pass On Its Way",
      "We sent the buddy pass to your friend. They can use the pass in the Quorvale mobile app.",
      [{ onPress: goBack, text: "OK" }],
      { cancelable: false },
    );
  });
};
