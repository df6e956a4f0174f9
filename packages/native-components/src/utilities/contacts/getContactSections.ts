import { filterOutUsersWithoutNames } from "@quorvale/core";
import { comparePeople, compareTexts } from "../people";

type Person = { readonly firstname: string | null; readonly lastname: string | null };

const getSectionTitle = ({ firstname }: Person): string =>
  (Array.from(firstname ?? "")[0] ?? "-").toUpperCase();

/**
 * Groups contacts by the first letter of their name, and sorts them. Contacts without a name are left out.
 */
export const getContactSections = <Contact extends Person>(contacts: readonly Contact[]) => {
  const sections = new Map<string, Contact[]>();
  for (const contact of filterOutUsersWithoutNames(contacts).sort(comparePeople)) {
    const title = getSectionTitle(contact);
    sections.set(title, [...(sections.get(title) ?? []), contact]);
  }
  return [...sections]
    .map(([title, data]) => ({ data, title }))
    .sort((one, other) => compareTexts(one.title, other.title));
};
