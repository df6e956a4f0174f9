/** The formats in which an instructor can hold a class. */
export const CLASS_FORMAT = { inPerson: "IN_PERSON", liveStream: "LIVE_STREAM" } as const;

type Places = { capacity?: number | null; hasLimitedCapacity: boolean };

export const getCapacityText = ({ capacity, hasLimitedCapacity }: Places): string =>
  hasLimitedCapacity ? `${capacity ?? ""} people` : "Unlimited";
