import type { Evidence } from "./sendOnce";

type Id = number | string;
type Row = { readonly id: Id };
type Rows<Found> = readonly Found[] | null | undefined;

/**
 * What was created is a record of the person's own that holds what was sent, with an id that wasn't there before: equal
 * texts may be meant. `list` asks the server for such records; `held` gives them as the screen follows them.
 */
export const findByNewId = <Content, Found extends Row>(
  list: (content: Content) => Promise<Rows<Found>>,
  held?: (content: Content) => Rows<Row>,
): Evidence<Content, Id[], Found> => ({
  getBefore: async (content, isHeldOutdated) => {
    const rows = (isHeldOutdated ? null : held?.(content)) ?? (await list(content));
    return rows?.map(({ id }) => id);
  },
  findDone: async (content, known) => {
    const rows = await list(content);
    // Whatever there was before: what isn't there now wasn't done.
    if (!known) return rows?.length === 0 ? null : undefined;
    return rows && (rows.find(({ id }) => !known.includes(id)) ?? null);
  },
});

/**
 * What was changed holds what was sent, and didn't before. `read` asks the server for the record; `held` is the one that the
 * screen has.
 */
export const findByChange = <Content, Found>(
  read: (content: Content) => Promise<Found | null | undefined>,
  holds: (record: Found, content: Content) => boolean,
  held?: Found | null,
): Evidence<Content, boolean, Found> => ({
  getBefore: async (content, isHeldOutdated) => {
    const record = (isHeldOutdated ? null : held) ?? (await read(content));
    return record == null ? undefined : holds(record, content);
  },
  findDone: async (content, wasHeld) => {
    const record = await read(content);
    if (record == null) return undefined;
    if (!holds(record, content)) return null;
    return wasHeld === false ? record : undefined;
  },
});

/** For what no query tells of. */
export const nobodyKnows = {
  getBefore: async () => undefined,
  findDone: async () => undefined,
} satisfies Evidence<unknown, never, never>;
