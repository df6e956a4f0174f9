import type { ErrorLike } from "@apollo/client";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";
import { canStillComplete } from "./canStillComplete";
import { confirmResend } from "./confirmResend";
import { isDeviceOffline } from "./isDeviceOffline";
import type { OutcomeCheck, OutcomeCheckResult } from "./outcomeChecks";
import type { UnconfirmedRequest } from "./unconfirmedRequest";
import { withTimeout } from "./withTimeout";

/** The person was asked, and didn't send again what may have been done already. */
export class ResendDeclinedError extends SilentError {
  override message = "It wasn’t sent again";
}

/** Title, message and button of the question whether to go on, though the last try was done or may have been. */
type ResendPrompt = Parameters<typeof confirmResend>;

/** `Sent` is what the server answers with, and `Done` what it is found by when that answer got lost. */
export type SendOnceOptions<Content, Before, Done, Sent = Done> = {
  outcomeCheck: OutcomeCheck<Content, Before, Done>;
  getResendPrompt?: (isDone: boolean) => ResendPrompt;
  /**
   * Another content is never another try, as with messages, and neither is an equal one that the same screen sends while the
   * first is under way.
   */
  isKeyedByContent?: boolean;
  /** Hears of what was done without an answer: no screen shows it yet. */
  onFound?: () => void;
  /** Since when the screen's fields hold what they do, in milliseconds. What was sent before was entered elsewhere. */
  enteredTime?: number;
  /** Since when the screen is open, in milliseconds. */
  openedTime?: number;
  /** Remembers what got no answer. Without it every press is meant anew. */
  request?: UnconfirmedRequest<SentRequest<Content, Before>>;
  send: (content: Content) => Promise<{ error?: ErrorLike; record?: Sent }>;
  /** What costs something or reaches many people isn't sent again without a question while the server may still do it. */
  duplicateRisk?: "cost" | "people";
};

/** How long a press is held back to find out what there is before it, in milliseconds. */
const MAX_DELAY_MS = 2000;

/** What was sent, and what there was before. */
export type SentRequest<Content, Before> = { before?: Before; content: Content };

/** Texts that differ only in the blanks around them are the same: some keyboards add one. */
export const getFingerprint = (content: unknown): string =>
  JSON.stringify(content, (_, value: unknown) => (typeof value === "string" ? value.trim() : value));

/** It speaks of no repetition: what is sent now may be something else. */
const getDefaultResendPrompt = (isDone: boolean): ResendPrompt =>
  isDone
    ? ["Your last try worked", "We’ve only just heard of it. What you send now comes on top of it.", "Send"]
    : [
        "Your last try may have worked",
        "No answer has come yet. What you send now may come on top of it.",
        "Send",
      ];

/**
 * Sends what creates something, costs something or reaches other people. When the answer is lost, the server is asked
 * whether it was done: at once, and before the next press sends anything.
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
    // What was entered anew may be meant twice.
    if (result.state === "done" && isSameContent && !isReentered) return clearAndReturn(result.record);
    // Without a connection it couldn't be sent again anyway.
    if (result.state === "unknown" && (await isDeviceOffline())) return { error: new OutcomeUnknownError() };
    const canStillBeDone =
      unconfirmedRequest.isPending ||
      (duplicateRisk !== undefined && canStillComplete(unconfirmedRequest.time));
    const canBeDuplicate = result.state !== "not done" || canStillBeDone;
    if (canBeDuplicate && !(await confirmResend(...getResendPrompt(result.state === "done")))) {
      // Now the person knows of it. Only what costs something again is asked again.
      if (result.state === "done" && duplicateRisk !== "cost") await request?.clear();
      return { error: new ResendDeclinedError() };
    }
  }

  // What can't leave the phone can't get lost. Where it costs something, the phone's word isn't enough: it may be late.
  if (duplicateRisk !== "cost" && (await isDeviceOffline())) return send(content);
  const before = await withTimeout(
    outcomeCheck.captureBefore(content, unconfirmedRequest !== undefined),
    MAX_DELAY_MS,
  );
  const sent = { before, content };
  const outcome = request ? await request.send(sent, () => send(content)) : await send(content);
  const { error } = outcome;
  if (!error || isRejected(error) || error instanceof SilentError) return outcome;
  // The connection may be back already.
  const result = await checkOutcome(sent);
  if (result.state === "done") return clearAndReturn(result.record);
  const isOutcomeKnown = result.state === "not done" && !duplicateRisk;
  // `OutcomeUnknownError` promises that nothing is done twice, which doesn't hold where every press is meant anew.
  return { error: isOutcomeKnown || !request ? error : new OutcomeUnknownError() };
};
