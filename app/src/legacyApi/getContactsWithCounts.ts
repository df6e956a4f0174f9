import { getContacts as getPhoneContacts } from "@quorvale/native-components/src/utilities/device";
import { convertPhoneNumber } from "@quorvale/native-components/src/utilities/phoneNumbers";
import { restClient } from "../restClient";

/** The phone's address book, each person with the number of members who know them by the same phone numbers. */
export const getContactsWithCounts = async () => {
  const contacts = await getPhoneContacts();
  const uploaded = contacts.flatMap(({ familyName, givenName, phoneNumbers }) =>
    phoneNumbers.map(({ number }) => ({ phone: number, firstname: givenName, lastname: familyName })),
  );
  restClient
    .postContacts(uploaded)
    .catch((error: unknown) => console.error(`ERROR POSTING CONTACTS ${error}`));

  const answer = await restClient.getContactsCount(uploaded.map(({ phone }) => phone));
  const counts = new Map(answer.map(({ contactCount, phone }) => [phone, contactCount]));

  return contacts.map((contact) => {
    const phoneNumbers = contact.phoneNumbers.map(({ number }) => ({
      number,
      phoneContactCount: counts.get(convertPhoneNumber(number) ?? "") ?? 0,
    }));
    const contactCount = phoneNumbers.reduce((sum, { phoneContactCount }) => sum + phoneContactCount, 0);
    return { ...contact, phoneNumbers, contactCount };
  });
};
