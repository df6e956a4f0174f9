import type { FriendPerson } from "../friend";

export type Step =
  | "CHECK_ACCOUNT"
  | "FIND_CLOSEST_VENUE"
  | "FIND_MY_CLASS"
  | "NO_VISITS"
  | "SELECT_CLASS"
  | "SELECT_DEPENDENTS"
  | "SELECT_VENUE"
  | "SUCCESS";

export type StepProps = { onClose: () => void; setScreen: (step: Step) => void };

export const DROP_IN = "DROP_IN";

/** What the visit is: a class, or none. */
export type ClassChoice = number | typeof DROP_IN;

/** Who checks in: the dependents, and the member unless it is them alone. */
export type Party = { readonly dependents: readonly FriendPerson[]; readonly onlyDependents: boolean };

export const MEMBER_ALONE: Party = { dependents: [], onlyDependents: false };
