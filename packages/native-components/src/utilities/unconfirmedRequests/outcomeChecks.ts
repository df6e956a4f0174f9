type Id = number | string;
type Row = { readonly id: Id };
type Rows<Found> = readonly Found[] | null | undefined;

/** Whether a request without a response has succeeded, according to the data on the server. */
export type OutcomeCheckResult<Done> = { record: Done; state: "done" } | { state: "not done" | "unknown" };

/**
 * A way to find out whether a request without a response has succeeded. It compares the data on the server
 * before and after the request.
 */
export type OutcomeCheck<Content, Before, Done> = {
  /**
   * Called before the request is sent. Returns the current state of the data, or undefined if it is unknown.
   * `isScreenOutdated` is true if the response to an earlier request was lost. The screen may not show the
   * changes of that request yet.
   */
  captureBefore(content: Content, isScreenOutdated: boolean): Promise<Before | undefined>;
  /** Called if the request got no response. Asks the server whether it has succeeded. */
  checkOutcome(content: Content, before: Before | undefined): Promise<OutcomeCheckResult<Done>>;
};

/**
 * Creates the check for requests that create a record, such as a message. `fetchRows` fetches the user's
 * records with the same content. If one of them has a new id, the request has succeeded. The content alone
 * proves nothing, because the user may send the same text twice.
 *
 * If the screen keeps these records up to date, pass `getShownRows`. The app then doesn't have to fetch them
 * before each request.
 */
export const createNewIdCheck = <Content, Found extends Row>(
  fetchRows: (content: Content) => Promise<Rows<Found>>,
  getShownRows?: (content: Content) => Rows<Row>,
): OutcomeCheck<Content, Id[], Found> => ({
  captureBefore: async (content, isScreenOutdated) => {
    const rows = (isScreenOutdated ? null : getShownRows?.(content)) ?? (await fetchRows(content));
    return rows?.map(({ id }) => id);
  },
  checkOutcome: async (content, knownIds) => {
    const rows = await fetchRows(content);
    // An empty list proves that no record was created, even if `knownIds` is undefined.
    if (rows?.length === 0) return { state: "not done" };
    if (!rows || !knownIds) return { state: "unknown" };
    const record = rows.find(({ id }) => !knownIds.includes(id));
    return record ? { record, state: "done" } : { state: "not done" };
  },
});

/**
 * Creates the check for requests that change a record. The request has succeeded if the record matches the
 * content now, but didn't match it before. `fetchRecord` fetches the record, and `shownRecord` is the one on
 * the screen.
 */
export const createChangeCheck = <Content, Found>(
  fetchRecord: (content: Content) => Promise<Found | null | undefined>,
  isApplied: (record: Found, content: Content) => boolean,
  shownRecord?: Found | null,
): OutcomeCheck<Content, boolean, Found> => ({
  captureBefore: async (content, isScreenOutdated) => {
    const record = (isScreenOutdated ? null : shownRecord) ?? (await fetchRecord(content));
    return record == null ? undefined : isApplied(record, content);
  },
  checkOutcome: async (content, wasApplied) => {
    const record = await fetchRecord(content);
    if (record == null) return { state: "unknown" };
    if (!isApplied(record, content)) return { state: "not done" };
    return wasApplied === false ? { record, state: "done" } : { state: "unknown" };
  },
});

/** The check for requests whose outcome can't be found out with any query. */
export const noOutcomeCheck = {
  captureBefore: async () => undefined,
  checkOutcome: async () => ({ state: "unknown" }),
} satisfies OutcomeCheck<unknown, never, never>;
