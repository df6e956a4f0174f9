const GROUP_LABELS = {
  ATTENDEES: "All attendees",
  TIPS: "Tips only",
  REVIEWS: "Reviews only",
  NO_SHOWS: "No shows",
} as const;

export type RecipientGroup = keyof typeof GROUP_LABELS;

/** The number of people in each group. */
export type GroupTotals = Record<RecipientGroup, number>;

type Count = number | null | undefined;
type People = readonly { id: number }[] | null | undefined;

/**
 * Returns how many people attended the class or are still expected. This is the sum of three groups: the
 * viewers, the members who booked but didn't watch (without the no-shows), and the members who checked in
 * without a booking.
 */
export const countAttendees = ({
  attendees,
  noShowsTotal,
  scheduledAttendees,
  unwatchedTotal,
  viewersTotal,
}: {
  /** The members who checked in. */
  attendees?: People;
  noShowsTotal: Count;
  scheduledAttendees?: People;
  /** Number of members who booked but didn't watch. */
  unwatchedTotal: Count;
  viewersTotal: Count;
}): number => {
  const bookedIds = new Set(scheduledAttendees?.map(({ id }) => id));
  const unbooked = attendees?.filter(({ id }) => !bookedIds.has(id)) ?? [];
  return (viewersTotal ?? 0) + (unwatchedTotal ?? 0) - (noShowsTotal ?? 0) + unbooked.length;
};

/**
 * Returns the group that receives the message. By default, these are all attendees, once `totals` are loaded.
 * Returns undefined if nobody is in the group.
 */
export const getRecipientGroup = (
  chosenGroup: string | null | undefined,
  totals: GroupTotals | null,
): RecipientGroup | undefined => {
  if (chosenGroup == null || !(chosenGroup in GROUP_LABELS))
    return totals?.ATTENDEES ? "ATTENDEES" : undefined;
  const group = chosenGroup as RecipientGroup;
  return totals?.[group] === 0 ? undefined : group;
};

/** Returns why the message can't be sent yet: it is empty or has no recipients. */
export const getCannotSendText = (totals: GroupTotals | null, group: RecipientGroup | undefined): string => {
  if (group) return "Please write a message";
  if (!totals) return "The list of recipients hasn’t loaded yet";
  return Object.values(totals).every((total) => total === 0)
    ? "There’s no one to message in this class yet"
    : "Please choose who to message";
};

export const getGroupChoices = (totals: GroupTotals, group: RecipientGroup | undefined) =>
  (Object.keys(GROUP_LABELS) as RecipientGroup[]).map((id) => ({
    id,
    isDisabled: totals[id] === 0,
    isSelected: id === group,
    label: `${GROUP_LABELS[id]} (${totals[id]})`,
  }));
