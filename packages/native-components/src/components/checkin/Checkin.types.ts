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

/** The id of the class to which the member checks in, or `DROP_IN` if they don't attend a class. */
export type ClassChoice = number | typeof DROP_IN;

/**
 * The people who check in. `dependents` belong to the member's group plan. The member also checks in, unless
 * `onlyDependents` is true.
 */
export type Party = { readonly dependents: readonly FriendPerson[]; readonly onlyDependents: boolean };

export const MEMBER_ALONE: Party = { dependents: [], onlyDependents: false };
