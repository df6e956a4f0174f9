import type { ErrorLike } from "@apollo/client";
import { isRefused, type Outcome, type VariablesOf } from "../../graphql";
import { createLostRequest } from "../../utilities/lostAnswers";
import type { FriendPerson } from "../friend";
import type { Visit } from "./Checkin.fragments";
import type { checkinMutation } from "./Checkin.operations";
import { type ClassChoice, DROP_IN, type Party } from "./Checkin.types";

type Request = { classId: ClassChoice; gymId: number; party: Party };

type Options = {
  /** Asks the member whether to send a check-in again of which nobody can tell whether it worked. */
  askToRepeat: () => Promise<boolean>;
  /** The member's own unpublished visits as they were known before; those of dependents are for nobody else. */
  heldVisits: readonly Visit[] | null | undefined;
  /** Asks the server for them. */
  listVisits: () => Promise<readonly Visit[] | null | undefined>;
  send: (variables: VariablesOf<typeof checkinMutation>) => Promise<Outcome<{ checkin: Visit | null }>>;
  /** The member's, who doesn't have to be in the party. */
  userId: number | null;
};

/** A visit that the member is told of, and who else was sent. */
export type Confirmation = { dependents: readonly FriendPerson[]; visit: Visit };

/** Null when the member thought better of it. */
export type Result = (Confirmation & { error?: undefined }) | { error: ErrorLike } | null;

/** The member has waited for an answer already. */
const waitBriefly = async <Answer>(answer: Promise<Answer>): Promise<Answer | null> => {
  let patience: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<null>((resolve) => {
    patience = setTimeout(resolve, 5000, null);
  });
  return Promise.race([answer, end]).finally(() => clearTimeout(patience));
};

/** A check-in whose answer never came: nobody knows yet whether it cost a visit. */
type LostCheckin = Party & { readonly knownIds: readonly number[] };

/** Sends a check-in. One press costs one visit, also when its answer is lost and the member presses again. */
export const sendCheckin = async (
  { classId, gymId, party }: Request,
  { askToRepeat, heldVisits, listVisits, send, userId }: Options,
): Promise<Result> => {
  const request = createLostRequest<LostCheckin>(`@Checkin:lost:${userId}:${gymId}`);
  const findLost = async (
    { dependents, knownIds, onlyDependents }: LostCheckin,
    visits: readonly Visit[],
  ): Promise<Confirmation | null> => {
    const visit = visits.find(({ gym, id }) => gym?.id === gymId && !knownIds.includes(id));
    if (!visit || onlyDependents) return null;
    await request.forget();
    return { dependents, visit };
  };

  const lost = await request.read();
  const visits = (lost ? null : heldVisits) ?? (await listVisits());
  if (!visits) return { error: new Error("Nobody knows of the visits before this one") };
  const found = lost && (await findLost(lost, visits));
  if (found) return found;
  if (lost?.onlyDependents && !(await askToRepeat())) return null;

  const { dependents, onlyDependents } = party;
  const sent = { ...party, knownIds: visits.map(({ id }) => id) };
  const { error, record } = await request.send(sent, () =>
    send({
      input: {
        ...(classId !== DROP_IN && { classId }),
        dependentIds: dependents.map(({ id }) => id),
        gymId,
        onlyDependents,
      },
    }),
  );
  if (record) return { dependents, visit: record };
  if (isRefused(error)) return { error };
  // The connection may be back already.
  const latest = await waitBriefly(listVisits());
  return (await findLost(sent, latest ?? [])) ?? { error };
};
