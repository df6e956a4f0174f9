import { getFullname } from "@quorvale/core";
import type { PhoneContact } from "@quorvale/device";
import { convertPhoneNumber } from "../phoneNumbers";

/**
 * A phone number from the phone's contacts. If several contacts have the same number, the entry has the name
 * of the first one.
 */
export type ContactEntry = {
  readonly firstname: string | null;
  readonly lastname: string | null;
  readonly name: string;
  readonly phoneNumber: string;
  readonly photo: string | null;
};

export const getContactEntries = (contacts: readonly PhoneContact[]): ContactEntry[] => {
  const entries = new Map<string, ContactEntry>();
  for (const { familyName, givenName, phoneNumbers, thumbnailPath } of contacts) {
    const names = { firstname: givenName || null, lastname: familyName || null };
    for (const { number } of phoneNumbers) {
      const phoneNumber = convertPhoneNumber(number);
      if (!phoneNumber || entries.has(phoneNumber)) continue;
      entries.set(phoneNumber, {
        ...names,
        name: getFullname(names),
        phoneNumber,
        photo: thumbnailPath || null,
      });
    }
  }
  return [...entries.values()];
};
