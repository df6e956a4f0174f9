import type { ErrorLike } from "@apollo/client";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";
import { canStillComplete } from "./canStillComplete";
import { confirmResend } from "./confirmResend";
import { isDeviceOffline } from "./isDeviceOffline";
import type { OutcomeCheck, OutcomeCheckResult } from "./outcomeChecks";
import type { UnconfirmedRequestStore } from "./unconfirmedRequestStore";
import { withTimeout } from "./withTimeout";

/**
 * Returned if the user decides not to send something again, because the last request may already have
 * succeeded.
 */
export class ResendDeclinedError extends SilentError {
  override message = "It wasn’t sent again";
}

/** The title, message and button text of the prompt that `confirmResend` shows. */
type ResendPrompt = Parameters<typeof confirmResend>;

/**
 * `Sent` is the type of the record in the server's response. If the response was lost, `outcomeCheck` finds a
 * record of the type `Done`.
 */
export type SendOnceOptions<Content, Before, Done, Sent = Done> = {
  outcomeCheck: OutcomeCheck<Content, Before, Done>;
  getResendPrompt?: (isDone: boolean) => ResendPrompt;
  /**
   * Whether requests with different content are independent of each other, as with chat messages. The user
   * can then also send the same message twice from one screen, without waiting for the first response.
   */
  isKeyedByContent?: boolean;
  /**
   * Called when the app finds out that an unconfirmed request has succeeded. The screens then have to load
   * its result.
   */
  onFound?: () => void;
  /**
   * When the user started to enter the content, in milliseconds. If the last request was sent earlier, the
   * user has entered the content again, even if it is the same.
   */
  enteredTime?: number;
  /** When the screen was opened, in milliseconds. */
  openedTime?: number;
  /**
   * Stores the request until its response arrives. Without it, every press of the button counts as a new
   * request.
   */
  request?: UnconfirmedRequestStore<SentRequest<Content, Before>>;
  send: (content: Content) => Promise<{ error?: ErrorLike; record?: Sent }>;
  /**
   * What a duplicate would do: cost something, or reach many people. If set, the user has to confirm a new
   * request while the server may still be working on the last one.
   */
  duplicateRisk?: "cost" | "people";
};

/** How long to wait for the current state before a request is sent, in milliseconds. */
const MAX_DELAY_MS = 2000;

/** A request that was sent: its content, and the state on the server before it. */
export type SentRequest<Content, Before> = { before?: Before; content: Content };

/**
 * Converts the content of a request to text, so that it can be compared. Ignores spaces at both ends of a
 * string, because some keyboards add one.
 */
export const getFingerprint = (content: unknown): string =>
  JSON.stringify(content, (_, value: unknown) => (typeof value === "string" ? value.trim() : value));

/**
 * Returns the default title, message and button text of the prompt. They don't mention a repetition, because
 * the new content may be different.
 */
const getDefaultResendPrompt = (isDone: boolean): ResendPrompt =>
  isDone
    ? [
        "Your last attempt went through",
        "We’ve only just received confirmation. If you continue, this will be sent as well.",
        "Send",
      ]
    : [
        "Your last attempt may have gone through",
        "We haven’t received confirmation yet. If you continue, both may go through.",
        "Send",
      ];

/**
 * Sends a request that must not be carried out twice, such as a message or a payment. If the response is
 * lost, the app asks the server whether the request has succeeded. It asks at once, and again before the
 * user's next attempt.
 */
export const sendOnce = async <Content, Before, Done, Sent = Done>(
  content: Content,
  {
    enteredTime,
    outcomeCheck,
    getResendPrompt = getDefaultResendPrompt,
    isKeyedByContent = false,
    onFound,
    openedTime = 0,
    request,
    send,
    duplicateRisk,
  }: SendOnceOptions<Content, Before, Done, Sent>,
): Promise<{ error?: ErrorLike; record?: Done | Sent }> => {
  const checkOutcome = async (
    unconfirmedRequest: SentRequest<Content, Before>,
  ): Promise<OutcomeCheckResult<Done>> => {
    const result = await withTimeout(
      outcomeCheck.checkOutcome(unconfirmedRequest.content, unconfirmedRequest.before),
    );
    if (result?.state === "done") onFound?.();
    return result ?? { state: "unknown" };
  };

  const clearAndReturn = async (record: Done) => {
    await request?.clear();
    return { record };
  };

  const lastRequest = await request?.read(enteredTime);
  const isIntendedRepeat = isKeyedByContent && lastRequest?.isPending && lastRequest.time >= openedTime;
  const unconfirmedRequest = isIntendedRepeat ? undefined : lastRequest;
  if (unconfirmedRequest) {
    const isSameContent = getFingerprint(unconfirmedRequest.content) === getFingerprint(content);
    const result = await checkOutcome(unconfirmedRequest);
    const isReentered = enteredTime !== undefined && unconfirmedRequest.time < enteredTime;
    // If the user has entered the same content a second time, they may really want to send it twice.
    if (result.state === "done" && isSameContent && !isReentered) return clearAndReturn(result.record);
    // Doesn't prompt the user without a connection, because nothing can be sent anyway.
    if (result.state === "unknown" && (await isDeviceOffline())) return { error: new OutcomeUnknownError() };
    const canStillBeDone =
      unconfirmedRequest.isPending ||
      (duplicateRisk !== undefined && canStillComplete(unconfirmedRequest.time));
    const canBeDuplicate = result.state !== "not done" || canStillBeDone;
    if (canBeDuplicate && !(await confirmResend(...getResendPrompt(result.state === "done")))) {
      // The user now knows that the last request succeeded. So the next attempt needs no prompt, unless a
      // duplicate would cost something.
      if (result.state === "done" && duplicateRisk !== "cost") await request?.clear();
      return { error: new ResendDeclinedError() };
    }
  }

  // Without a connection, the request can't succeed, so there is no need to store and check it. But the
  // phone's report may be outdated. Don't rely on it if a duplicate would cost something.
  if (duplicateRisk !== "cost" && (await isDeviceOffline())) return send(content);
  const before = await withTimeout(
    outcomeCheck.captureBefore(content, unconfirmedRequest !== undefined),
    MAX_DELAY_MS,
  );
  const sent = { before, content };
  const outcome = request ? await request.send(sent, () => send(content)) : await send(content);
  const { error } = outcome;
  if (!error || isRejected(error) || error instanceof SilentError) return outcome;
  // Checks the outcome at once, because the connection may be back already.
  const result = await checkOutcome(sent);
  if (result.state === "done") return clearAndReturn(result.record);
  const isOutcomeKnown = result.state === "not done" && !duplicateRisk;
  // The alert for an `OutcomeUnknownError` promises that nothing is done twice. Without a stored `request`,
  // the app can't keep this promise.
  return { error: isOutcomeKnown || !request ? error : new OutcomeUnknownError() };
};
