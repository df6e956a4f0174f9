import type { ErrorLike } from "@apollo/client";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";
import { canStillComplete } from "./canStillComplete";
import { confirmResend } from "./confirmResend";
import { isDeviceOffline } from "./isDeviceOffline";
import type { OutcomeCheck, OutcomeCheckResult } from "./outcomeChecks";
import type { UnconfirmedRequest } from "./unconfirmedRequest";
import { withTimeout } from "./withTimeout";

/** The user was asked, and decided not to send something again that may already have been done. */
export class ResendDeclinedError extends SilentError {
  override message = "It wasn’t sent again";
}

/** Title, message and button of the prompt that appears if the last request succeeded, or may have. */
type ResendPrompt = Parameters<typeof confirmResend>;

/** `Sent` is the record in the server's response. `Done` is the record that `outcomeCheck` finds if that response was lost. */
export type SendOnceOptions<Content, Before, Done, Sent = Done> = {
  outcomeCheck: OutcomeCheck<Content, Before, Done>;
  getResendPrompt?: (isDone: boolean) => ResendPrompt;
  /**
   * Whether every content is a request of its own, as with messages. Then different content is never a retry of the last
   * request. Equal content isn't a retry either if the same screen sends it while that request is still in flight.
   */
  isKeyedByContent?: boolean;
  /** Called when it turns out that an unconfirmed request succeeded, because no screen shows its result yet. */
  onFound?: () => void;
  /** When the user started to enter the current content, in milliseconds. Earlier requests were entered separately. */
  enteredTime?: number;
  /** When the screen was opened, in milliseconds. */
  openedTime?: number;
  /** Stores the request until its response arrives. Without it, every press counts as a new request. */
  request?: UnconfirmedRequest<SentRequest<Content, Before>>;
  send: (content: Content) => Promise<{ error?: ErrorLike; record?: Sent }>;
  /**
   * What a duplicate would do: cost something, or reach many people. If set, the user has to confirm a resend as long as
   * the server may still be working on the last request.
   */
  duplicateRisk?: "cost" | "people";
};

/** How long sending may be delayed to find out the state before the request, in milliseconds. */
const MAX_DELAY_MS = 2000;

/** The content of a request, and the state before it. */
export type SentRequest<Content, Before> = { before?: Before; content: Content };

/** Returns the same text for equal contents. Spaces around texts don't count, because some keyboards add one. */
export const getFingerprint = (content: unknown): string =>
  JSON.stringify(content, (_, value: unknown) => (typeof value === "string" ? value.trim() : value));

/** These texts don't mention a repetition, because the new content may be different. */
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
 * Sends a request that creates something, costs something or reaches other people. If its response is lost, the server is
 * asked whether the request succeeded: right away, and again before the next press sends anything.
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
    // If the user has entered the same content again, they may want to send it twice.
    if (result.state === "done" && isSameContent && !isReentered) return clearAndReturn(result.record);
    // Don't prompt the user, because the content couldn't be sent again without a connection anyway.
    if (result.state === "unknown" && (await isDeviceOffline())) return { error: new OutcomeUnknownError() };
    const canStillBeDone =
      unconfirmedRequest.isPending ||
      (duplicateRisk !== undefined && canStillComplete(unconfirmedRequest.time));
    const canBeDuplicate = result.state !== "not done" || canStillBeDone;
    if (canBeDuplicate && !(await confirmResend(...getResendPrompt(result.state === "done")))) {
      // The user now knows that the last request succeeded, so the next press
      // doesn't ask again, unless a duplicate would cost something.
      if (result.state === "done" && duplicateRisk !== "cost") await request?.clear();
      return { error: new ResendDeclinedError() };
    }
  }

  // Without a connection, the request can't reach the server, so its outcome is known. If a duplicate would cost something,
  // the phone's report isn't reliable enough, because it may be outdated.
  if (duplicateRisk !== "cost" && (await isDeviceOffline())) return send(content);
  const before = await withTimeout(
    outcomeCheck.captureBefore(content, unconfirmedRequest !== undefined),
    MAX_DELAY_MS,
  );
  const sent = { before, content };
  const outcome = request ? await request.send(sent, () => send(content)) : await send(content);
  const { error } = outcome;
  if (!error || isRejected(error) || error instanceof SilentError) return outcome;
  // The connection may already be back, so find out at once whether the request succeeded.
  const result = await checkOutcome(sent);
  if (result.state === "done") return clearAndReturn(result.record);
  const isOutcomeKnown = result.state === "not done" && !duplicateRisk;
  // The alert for an `OutcomeUnknownError` promises that nothing is done
  // twice. That isn't true if every press counts as a new request.
  return { error: isOutcomeKnown || !request ? error : new OutcomeUnknownError() };
};
