/** The formats in which an instructor can hold a class. */
export const CLASS_FORMAT = { inPerson: "IN_PERSON", liveStream: "LIVE_STREAM" } as const;
