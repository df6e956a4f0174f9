type Id = number | string;
type Row = { readonly id: Id };
type Rows<Found> = readonly Found[] | null | undefined;

/** What the server's data says about a request that got no response. */
export type OutcomeCheckResult<Done> = { record: Done; state: "done" } | { state: "not done" | "unknown" };

/** Finds out whether a request succeeded that got no response. */
export type OutcomeCheck<Content, Before, Done> = {
  /**
   * Returns the state before the request, or undefined if it is unknown. `isScreenOutdated` is true after an unconfirmed
   * request: the data on the screen may then be older than the changes that this request has made.
   */
  captureBefore(content: Content, isScreenOutdated: boolean): Promise<Before | undefined>;
  /** Asks the server whether the request succeeded. */
  checkOutcome(content: Content, before: Before | undefined): Promise<OutcomeCheckResult<Done>>;
};

/**
 * Checks whether a new record was created. `fetchRows` fetches the user's own records with the same
 * content. If one of them has an id that wasn't there before the request, the request succeeded. The
 * content alone proves nothing, because the user may send the same text twice on purpose.
 * `getShownRows` returns such records from the screen, which keeps them up to date.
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
    // An empty list proves that nothing was created, even if the earlier ids are unknown.
    if (rows?.length === 0) return { state: "not done" };
    if (!rows || !knownIds) return { state: "unknown" };
    const record = rows.find(({ id }) => !knownIds.includes(id));
    return record ? { record, state: "done" } : { state: "not done" };
  },
});

/**
 * Checks whether a record was changed: it has to match the content now, but not before the request. `fetchRecord` fetches
 * the record from the server, and `shownRecord` is the record on the screen.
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

/** For requests whose outcome no query can find out. */
export const noOutcomeCheck = {
  captureBefore: async () => undefined,
  checkOutcome: async () => ({ state: "unknown" }),
} satisfies OutcomeCheck<unknown, never, never>;
