type Member = {
  readonly instructor?: {
    readonly isApproved?: boolean | null;
    readonly isReadyForReview?: boolean | null;
  } | null;
};

/**
 * Whether the user is an instructor, or has applied to become one and is waiting for the staff's approval.
 */
export const isInstructorOrApplicant = (user?: Member | null): boolean =>
  Boolean(user?.instructor?.isApproved || user?.instructor?.isReadyForReview);
