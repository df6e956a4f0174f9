type Id = number | string;
type Row = { readonly id: Id };
type Rows<Found> = readonly Found[] | null | undefined;

/** What the server says of a request whose answer got lost. */
export type OutcomeCheckResult<Done> = { record: Done; state: "done" } | { state: "not done" | "unknown" };

/** How to find out whether something was done whose answer got lost. */
export type OutcomeCheck<Content, Before, Done> = {
  /**
   * What there is before the press. Undefined when nobody knows. After a lost answer, what the screen holds may be older than
   * what was done.
   */
  captureBefore(content: Content, isScreenOutdated: boolean): Promise<Before | undefined>;
  /** Asks the server what was done. */
  checkOutcome(content: Content, before: Before | undefined): Promise<OutcomeCheckResult<Done>>;
};

/**
 * What was created is a record of the person's own that holds what was sent, with an id that wasn't there before: equal
 * texts may be meant. `fetchRows` asks the server for such records; `getShownRows` gives them as the screen follows them.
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
    // Whatever there was before: what isn't there now wasn't done.
    if (rows?.length === 0) return { state: "not done" };
    if (!rows || !knownIds) return { state: "unknown" };
    const record = rows.find(({ id }) => !knownIds.includes(id));
    return record ? { record, state: "done" } : { state: "not done" };
  },
});

/**
 * What was changed holds what was sent, and didn't before. `fetchRecord` asks the server for the record; `shownRecord` is the one that the
 * screen has.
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

/** For what no query tells of. */
export const noOutcomeCheck = {
  captureBefore: async () => undefined,
  checkOutcome: async () => ({ state: "unknown" }),
} satisfies OutcomeCheck<unknown, never, never>;
