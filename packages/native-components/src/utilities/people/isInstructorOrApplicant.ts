type Member = {
  readonly instructor?: {
    readonly isApproved?: boolean | null;
    readonly isReadyForReview?: boolean | null;
  } | null;
};

/** Whether somebody teaches, or will once the staff has approved them. */
export const isInstructorOrApplicant = (user?: Member | null): boolean =>
  Boolean(user?.instructor?.isApproved || user?.instructor?.isReadyForReview);
