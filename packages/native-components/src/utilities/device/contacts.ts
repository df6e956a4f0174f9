import { contacts, type PhoneContact, permissions } from "@quorvale/device";

const requestContactsPermission = async (): Promise<boolean> =>
  (await permissions.check("contacts")) === "granted" ||
  (await permissions.request("contacts")) === "granted";

/**
 * Returns all contacts of the phone. Prompts for permission if necessary, and throws an error if the user
 * denies it.
 */
export const getContacts = async (): Promise<PhoneContact[]> => {
  if (!(await requestContactsPermission())) throw new Error("Permission to Contacts Denied");
  return contacts.getAll();
};
