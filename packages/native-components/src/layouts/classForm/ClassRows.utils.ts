/** The formats that an instructor can choose for a class. */
export const CLASS_FORMAT = { inPerson: "IN_PERSON", liveStream: "LIVE_STREAM" } as const;
