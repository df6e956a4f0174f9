type Options<Entry> = { authorizedUserId?: number | null; scheduledAttendees: readonly Entry[] };

/** Whoever looks at the list stands first in it. */
export const sortScheduledAttendees = <Entry extends { readonly id: number }>({
  authorizedUserId,
  scheduledAttendees,
}: Options<Entry>): readonly Entry[] => {
  const own = scheduledAttendees.find(({ id }) => id === authorizedUserId);
  return own ? [own, ...scheduledAttendees.filter((entry) => entry !== own)] : scheduledAttendees;
};
