import type { ErrorLike } from "@apollo/client";
import { GRAPHQL_ERROR, type Outcome, type VariablesOf } from "../../graphql";
import type { FriendPerson } from "../friend";
import type { Visit } from "./Checkin.fragments";
import type { checkinMutation } from "./Checkin.operations";
import { type ClassChoice, DROP_IN, type Party } from "./Checkin.types";

/** A check-in whose answer never came: nobody knows yet whether it cost a visit. */
type LostCheckin = Party & { readonly knownIds: readonly number[]; readonly time: number };

/** By venue. */
export type LostCheckins = Map<number, LostCheckin>;

type Request = { classId: ClassChoice; gymId: number; party: Party };

type Options = {
  /** Asks the member whether to send a check-in again of which nobody can tell whether it worked. */
  askToRepeat: () => Promise<boolean>;
  /** The member's own unpublished visits as they were known before; those of dependents are for nobody else. */
  heldVisits: readonly Visit[] | null | undefined;
  /** Asks the server for them. */
  listVisits: () => Promise<readonly Visit[] | null | undefined>;
  lostCheckins: LostCheckins;
  send: (variables: VariablesOf<typeof checkinMutation>) => Promise<Outcome<{ checkin: Visit | null }>>;
};

/** A visit that the member is told of, and who else was sent. */
export type Confirmation = { dependents: readonly FriendPerson[]; visit: Visit };

/** Null when the member thought better of it. */
export type Result = (Confirmation & { error?: undefined }) | { error: ErrorLike } | null;

/** Whoever comes back later than this, in milliseconds, begins another visit. */
const LENGTH_OF_A_VISIT = 3_600_000;

const getLost = (lost: LostCheckin | undefined): LostCheckin | undefined =>
  lost && Date.now() - lost.time < LENGTH_OF_A_VISIT ? lost : undefined;

/** The member has waited for an answer already. */
const waitBriefly = async <Answer>(answer: Promise<Answer>): Promise<Answer | null> => {
  let patience: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<null>((resolve) => {
    patience = setTimeout(resolve, 5000, null);
  });
  return Promise.race([answer, end]).finally(() => clearTimeout(patience));
};

/** Sends a check-in. One press costs one visit, also when its answer is lost and the member presses again. */
export const sendCheckin = async (
  { classId, gymId, party }: Request,
  { askToRepeat, heldVisits, listVisits, lostCheckins, send }: Options,
): Promise<Result> => {
  const findLost = (
    { dependents, knownIds, onlyDependents }: LostCheckin,
    visits: readonly Visit[],
  ): Confirmation | null => {
    const visit = visits.find(({ gym, id }) => gym?.id === gymId && !knownIds.includes(id));
    if (!visit || onlyDependents) return null;
    lostCheckins.delete(gymId);
    return { dependents, visit };
  };

  const lost = getLost(lostCheckins.get(gymId));
  const visits = (lost ? null : heldVisits) ?? (await listVisits());
  if (!visits) return { error: new Error("Nobody knows of the visits before this one") };
  const found = lost && findLost(lost, visits);
  if (found) return found;
  if (lost?.onlyDependents && !(await askToRepeat())) return null;

  const { dependents, onlyDependents } = party;
  const sent = { ...party, knownIds: visits.map(({ id }) => id), time: Date.now() };
  lostCheckins.set(gymId, sent);
  const { error, record } = await send({
    input: {
      ...(classId !== DROP_IN && { classId }),
      dependentIds: dependents.map(({ id }) => id),
      gymId,
      onlyDependents,
    },
  });
  if (record || error.message.startsWith(GRAPHQL_ERROR)) lostCheckins.delete(gymId);
  if (record) return { dependents, visit: record };
  // The connection may be back already.
  const latest = lostCheckins.has(gymId) ? await waitBriefly(listVisits()) : null;
  return findLost(sent, latest ?? []) ?? { error };
};
