const GROUP_LABELS = {
  ATTENDEES: "All attendees",
  TIPS: "Tips only",
  REVIEWS: "Reviews only",
  NO_SHOWS: "No shows",
} as const;

export type RecipientGroup = keyof typeof GROUP_LABELS;

/** How many people each group has. */
export type GroupTotals = Record<RecipientGroup, number>;

type Count = number | null | undefined;
type People = readonly { id: number }[] | null | undefined;

/**
 * Everybody who came or is about to. No list has them all: they are those who watched, those who booked without watching and
 * aren't missing, and those who checked in without having booked.
 */
export const countAttendees = ({
  attendees,
  noShowsTotal,
  scheduledAttendees,
  unwatchedTotal,
  viewersTotal,
}: {
  /** Who checked in. */
  attendees?: People;
  noShowsTotal: Count;
  scheduledAttendees?: People;
  /** Of those who booked. */
  unwatchedTotal: Count;
  viewersTotal: Count;
}): number => {
  const bookedIds = new Set(scheduledAttendees?.map(({ id }) => id));
  const unbooked = attendees?.filter(({ id }) => !bookedIds.has(id)) ?? [];
  return (viewersTotal ?? 0) + (unwatchedTotal ?? 0) - (noShowsTotal ?? 0) + unbooked.length;
};

/** The group to write to: the chosen one, or else the attendees. There is none once it is known to be empty. */
export const getRecipientGroup = (
  chosenGroup: string | null | undefined,
  totals: GroupTotals | null,
): RecipientGroup | undefined => {
  if (chosenGroup == null || !(chosenGroup in GROUP_LABELS))
    return totals?.ATTENDEES ? "ATTENDEES" : undefined;
  const group = chosenGroup as RecipientGroup;
  return totals?.[group] === 0 ? undefined : group;
};

/** Why a message can't be sent that has no group or no text. */
export const getCannotSendText = (totals: GroupTotals | null, group: RecipientGroup | undefined): string => {
  if (group) return "Please write a message";
  if (!totals) return "We don’t know yet who can get it";
  return Object.values(totals).every((total) => total === 0)
    ? "This class has nobody to write to yet"
    : "Please choose who gets it";
};

export const getGroupChoices = (totals: GroupTotals, group: RecipientGroup | undefined) =>
  (Object.keys(GROUP_LABELS) as RecipientGroup[]).map((id) => ({
    id,
    isDisabled: totals[id] === 0,
    isSelected: id === group,
    label: `${GROUP_LABELS[id]} (${totals[id]})`,
  }));
