import { Contact, ContactField } from "expo-contacts";
import type { ContactsService } from "./types";

export type { PhoneContact } from "./types";

const fields = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
  ContactField.THUMBNAIL,
] as const;

export const contacts: ContactsService = {
  getAll: async () =>
    (await Contact.getAllDetails(fields)).map(({ givenName, familyName, phones, thumbnail }) => ({
      givenName: givenName ?? "",
      familyName: familyName ?? "",
      phoneNumbers: phones.flatMap(({ number }) => (number ? [{ number }] : [])),
      thumbnailPath: thumbnail ?? "",
    })),
};
