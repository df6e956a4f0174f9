import type { ErrorLike } from "@apollo/client";
import { AnswerLost, isRefused, SilentFailure } from "../../graphql";
import { askToRepeat } from "./askToRepeat";
import { getIsOffline } from "./getIsOffline";
import type { LostRequest } from "./lostRequest";
import { waitBriefly } from "./waitBriefly";

/** The person was asked, and didn't send again what may have been done already. */
export class NotRepeated extends SilentFailure {
  override message = "It wasn’t sent again";
}

/** How to find out whether something was done whose answer got lost. */
export type Evidence<Content, Before, Done> = {
  /**
   * What there is before the press. Undefined when nobody knows. After a lost answer, what the screen holds may be older than
   * what was done.
   */
  getBefore(content: Content, isHeldOutdated: boolean): Promise<Before | undefined>;
  /** Asks the server what was done. Null when it wasn't, undefined when nobody can tell. */
  findDone(content: Content, before: Before | undefined): Promise<Done | null | undefined>;
};

/** Title, message and button of the question whether to go on, though the last try was done or may have been. */
type Question = Parameters<typeof askToRepeat>;

/** `Sent` is what the server answers with, and `Done` what it is found by when that answer got lost. */
export type SendOnceOptions<Content, Before, Done, Sent = Done> = {
  evidence: Evidence<Content, Before, Done>;
  getQuestion?: (isDone: boolean) => Question;
  /** Another content is never another try, as with messages. */
  isEachForItself?: boolean;
  /** What costs something is sent again only when the person says so: the server may do late what it hasn't done yet. */
  isCostly?: boolean;
  /** Hears of what was done without an answer: no screen shows it yet. */
  onFound?: () => void;
  /** Remembers what got no answer. */
  request: LostRequest<Lost<Content, Before>>;
  send: (content: Content) => Promise<{ error?: ErrorLike; record?: Sent }>;
};

/** How long a press is held back to find out what there is before it, in milliseconds. */
const LONGEST_DELAY = 2000;

/** What was sent, and what there was before. */
export type Lost<Content, Before> = { before?: Before; content: Content };

const getGeneralQuestion = (isDone: boolean): Question =>
  isDone
    ? ["Your last try worked", "Its answer got lost. What you send now comes on top of it.", "Send"]
    : ["Your last try may have worked", "Its answer got lost. Sending again may do it twice.", "Send Again"];

/**
 * Sends what creates something, costs something or reaches other people. When the answer is lost, the server is asked
 * whether it was done: at once, and before the next press sends anything.
 */
export const sendOnce = async <Content, Before, Done, Sent = Done>(
  content: Content,
  {
    evidence,
    getQuestion = getGeneralQuestion,
    isCostly = false,
    isEachForItself = false,
    onFound,
    request,
    send,
  }: SendOnceOptions<Content, Before, Done, Sent>,
): Promise<{ error?: ErrorLike; record?: Done | Sent }> => {
  const findDone = async (lost: Lost<Content, Before>): Promise<Done | null | undefined> => {
    const done = await waitBriefly(evidence.findDone(lost.content, lost.before));
    if (done) onFound?.();
    return done;
  };

  const take = async (record: Done) => {
    await request.forget();
    return { record };
  };

  const lost = await request.read();
  const isSame = JSON.stringify(lost?.content) === JSON.stringify(content);
  if (lost && (isSame || !isEachForItself)) {
    const done = await findDone(lost);
    if (done && isSame) return take(done);
    const mayBeTwice = done !== null || isCostly;
    if (mayBeTwice && !(await askToRepeat(...getQuestion(Boolean(done)))))
      return { error: new NotRepeated() };
  }

  // What can't leave the phone can't get lost. Where it costs something, the phone's word isn't enough: it may be late.
  if (!isCostly && (await getIsOffline())) return send(content);
  const before = await waitBriefly(evidence.getBefore(content, lost !== undefined), LONGEST_DELAY);
  const sent = { before, content };
  const outcome = await request.send(sent, () => send(content));
  const { error } = outcome;
  if (!error || isRefused(error) || error instanceof SilentFailure) return outcome;
  // The connection may be back already.
  const done = await findDone(sent);
  if (done) return take(done);
  return { error: done === null && !isCostly ? error : new AnswerLost() };
};
