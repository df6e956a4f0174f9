import type { ErrorLike } from "@apollo/client";
import { showErrorAlert } from "../../../utilities/errors";
import type { Member } from "../MySubscriptions.operations";

/** Returns whether the manager's group includes a member with this email address. */
export const hasGroupMember = ({ dependents }: Pick<Member, "dependents">, email: string): boolean =>
  dependents?.some((member) => member.email?.toLowerCase() === email.toLowerCase()) ?? false;

/**
 * The alerts for server errors. Each entry has a part of the server's error message, then the alert's title
 * and text.
 */
const REJECTION_TEXTS = [
  [
    "Dependent not found",
    "User does not exist",
    "Make sure the person with the email you entered has registered as a user on Quorvale.",
  ],
  ["Dependent can NOT be part of a durez", "This user already has a plan", ""],
  ["Dependent can NOT be part of another legacy group", "This user is already part of another group", ""],
  [
    "Group change limit has been exceeded",
    "No more member additions allowed this month.",
    "You’ve reached the maximum number of group member changes allowed this month. No more members can be added.",
  ],
] as const;

export const showAddMemberError = (error: ErrorLike): void => {
  const [, title = "Oops!!", message = "Something went wrong"] =
    REJECTION_TEXTS.find(([text]) => error.message.includes(text)) ?? [];
  showErrorAlert(error, title, message);
};
