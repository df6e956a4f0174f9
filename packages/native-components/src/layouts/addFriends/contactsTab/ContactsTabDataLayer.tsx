import { NoContacts } from "../../../components/noContacts";
import { PeopleLoader } from "../../../components/peopleListLoader";
import { usePhoneContacts } from "../../../hooks/usePhoneContacts";
import { LetteredPeople } from "../LetteredPeople";
import { FriendContact } from "./FriendContact";

/** Everybody of the phone's address book who can be befriended or invited. */
export const ContactsTabDataLayer = () => {
  const { entries, isDenied } = usePhoneContacts();
  if (isDenied) return <NoContacts purpose="find your friends" />;
  if (!entries) return <PeopleLoader />;
  return (
    <LetteredPeople
      emptyText="We found nobody with a phone number in your contacts"
      getKey={({ phoneNumber }) => phoneNumber}
      people={entries}
    >
      {(contact, isLast) => <FriendContact {...contact} isLastListItem={isLast} />}
    </LetteredPeople>
  );
};
