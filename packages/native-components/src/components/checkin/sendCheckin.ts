import type { ErrorLike } from "@apollo/client";
import type { MutationOutcome, VariablesOf } from "../../graphql";
import {
  createNewIdCheck,
  createUnconfirmedRequestStore,
  noOutcomeCheck,
  ResendDeclinedError,
  type SentRequest,
  sendOnce,
} from "../../utilities/unconfirmedRequests";
import type { FriendPerson } from "../friend";
import type { Visit } from "./Checkin.fragments";
import type { checkinMutation } from "./Checkin.operations";
import { type ClassChoice, DROP_IN, type Party } from "./Checkin.types";

type CheckinRequest = { classId: ClassChoice; gymId: number; party: Party };
type Visits = readonly Visit[] | null | undefined;
type Input = VariablesOf<typeof checkinMutation>["input"];

type Options = {
  /**
   * The member's unpublished visits from before the check-in. Visits of the member's dependents aren't
   * included.
   */
  cachedVisits: Visits;
  /** Fetches the member's current unpublished visits from the server. */
  fetchVisits: () => Promise<Visits>;
  send: (variables: { input: Input }) => Promise<MutationOutcome<{ checkin: Visit | null }>>;
  /** The id of the signed-in member, even if only their dependents check in. */
  userId: number | null;
};

/** What the member sees after a check-in: the visit, and the dependents who were checked in with it. */
export type CheckinConfirmation = { dependents: readonly FriendPerson[]; visit: Visit };

/** The outcome of a check-in. Null if the member decided not to check in a second time. */
export type CheckinResult = (CheckinConfirmation & { error?: undefined }) | { error: ErrorLike } | null;

/**
 * The maximum age of a visit that may belong to an unconfirmed check-in. It is this high because the phone's
 * clock may be wrong by several hours.
 */
const MAX_VISIT_AGE_SECONDS = 12 * 3600;

const getResendPrompt = (isDone: boolean): [string, string, string] => [
  isDone ? "Your last check-in went through" : "Your last check-in may have gone through",
  isDone
    ? "We’ve only just received confirmation. Checking in again will use another visit."
    : "We haven’t received confirmation yet. Checking in again may use another visit.",
  "Check In Again",
];

const findMatchingVisits = (visits: Visits, { classId, gymId }: Input) => {
  const isRecent = ({ enteredTime }: Visit) =>
    enteredTime === null || enteredTime > Date.now() / 1000 - MAX_VISIT_AGE_SECONDS;
  return visits?.filter((visit) => visit.gym?.id === gymId && visit.class?.id === classId && isRecent(visit));
};

/** Sends a check-in. It uses up only one visit, even if the response is lost and the member tries again. */
export const sendCheckin = async (
  { classId, gymId, party: { dependents, onlyDependents } }: CheckinRequest,
  { cachedVisits, fetchVisits, send, userId }: Options,
): Promise<CheckinResult> => {
  const input: Input = {
    ...(classId !== DROP_IN && { classId }),
    dependentIds: dependents.map(({ id }) => id),
    gymId,
    onlyDependents,
  };
  const { error, record } = await sendOnce(input, {
    outcomeCheck: onlyDependents
      ? noOutcomeCheck
      : createNewIdCheck(
          async (sentInput) => findMatchingVisits(await fetchVisits(), sentInput),
          (sentInput) => findMatchingVisits(cachedVisits, sentInput),
        ),
    getResendPrompt,
    request: createUnconfirmedRequestStore<SentRequest<Input, unknown>>(`${userId}:Checkin:${gymId}`),
    send: (sentInput) => send({ input: sentInput }),
    duplicateRisk: "cost",
  });
  if (record) return { dependents, visit: record };
  return !error || error instanceof ResendDeclinedError ? null : { error };
};
