type Names = { readonly firstname?: string | null; readonly lastname?: string | null };

/** A record with a name. If it has a `user`, the name of the user is used instead. */
export type NameSource = Names & { readonly user?: Names | null };

const getNames = (source: NameSource | null | undefined): string[] => {
  const names = source?.user ?? source;
  return [names?.firstname, names?.lastname].filter((name) => typeof name === "string");
};

export const getFullname = (source: NameSource | null | undefined): string =>
  getNames(source)
    .map((name) => name.trim())
    .filter(Boolean)
    .join(" ");

export const getInitials = (source: NameSource | null | undefined): string =>
  getNames(source)
    .map((name) => Array.from(name)[0] ?? "")
    .join("")
    .toUpperCase();

export const filterOutUsersWithoutNames = <Person extends NameSource>(
  people: readonly Person[] | null | undefined,
): Person[] => (people ?? []).filter((person) => getFullname(person) !== "");
