export const ERROR_TEXTS = {
  LOW_CAPACITY:
    "You are unable to edit the class capacity to be lower than the # of attendees already booked.",
  NO_CAPACITY: "Please enter # of attendees for this class",
} as const;

export type ErrorCode = keyof typeof ERROR_TEXTS;

type CapacityValues = { capacity?: number | null; hasLimitedCapacity: boolean; usedCapacity?: number | null };

/** Returns why the chosen capacity is invalid, or null if it is valid. */
export const validateCapacity = ({
  capacity,
  hasLimitedCapacity,
  usedCapacity,
}: CapacityValues): ErrorCode | null => {
  if (!hasLimitedCapacity) return null;
  if (!capacity) return "NO_CAPACITY";
  return capacity < (usedCapacity ?? 0) ? "LOW_CAPACITY" : null;
};

/** Parses the typed text, ignoring everything but digits. Returns undefined if there are none. */
export const parseCapacity = (text: string): number | undefined => {
  const digits = text.replace(/\D/g, "");
  return digits ? Number(digits) : undefined;
};
