import { getContacts as getPhoneContacts } from "@quorvale/native-components/src/utilities/device";
import { convertPhoneNumber } from "@quorvale/native-components/src/utilities/phoneNumbers";
import { restClient } from "../restClient";

/**
 * Returns the phone's contacts. `contactCount` is the number of members who have the same contact on their
 * phones.
 */
export const getContactsWithCounts = async () => {
  const contacts = await getPhoneContacts();
  const uploadedContacts = contacts.flatMap(({ familyName, givenName, phoneNumbers }) =>
    phoneNumbers.map(({ number }) => ({ phone: number, firstname: givenName, lastname: familyName })),
  );
  restClient
    .postContacts(uploadedContacts)
    .catch((error: unknown) => console.error(`ERROR POSTING CONTACTS ${error}`));

  const contactCounts = await restClient.getContactsCount(uploadedContacts.map(({ phone }) => phone));
  const countsByPhone = new Map(contactCounts.map(({ contactCount, phone }) => [phone, contactCount]));

  return contacts.map((contact) => {
    const phoneNumbers = contact.phoneNumbers.map(({ number }) => ({
      number,
      phoneContactCount: countsByPhone.get(convertPhoneNumber(number) ?? "") ?? 0,
    }));
    const contactCount = phoneNumbers.reduce((sum, { phoneContactCount }) => sum + phoneContactCount, 0);
    return { ...contact, phoneNumbers, contactCount };
  });
};
