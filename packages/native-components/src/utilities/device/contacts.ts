import { contacts, type PhoneContact, permissions } from "@quorvale/device";

const requestContactsPermission = async (): Promise<boolean> =>
  (await permissions.check("contacts")) === "granted" ||
  (await permissions.request("contacts")) === "granted";

/** The whole address book, for which the person is asked when need be. */
export const getContacts = async (): Promise<PhoneContact[]> => {
  if (!(await requestContactsPermission())) throw new Error("Permission to Contacts Denied");
  return contacts.getAll();
};
