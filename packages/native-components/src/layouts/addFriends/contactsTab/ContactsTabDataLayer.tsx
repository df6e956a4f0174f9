import { NoContactsAccess } from "../../../components/noContactsAccess";
import { PeopleListPlaceholder } from "../../../components/peopleListLoader";
import { usePhoneContacts } from "../../../hooks/usePhoneContacts";
import { AlphabeticalPeopleList } from "../AlphabeticalPeopleList";
import { FriendContact } from "./FriendContact";

/** Everybody of the phone's address book who can be befriended or invited. */
export const ContactsTabDataLayer = () => {
  const { entries, isDenied } = usePhoneContacts();
  if (isDenied) return <NoContactsAccess purpose="find your friends" />;
  if (!entries) return <PeopleListPlaceholder />;
  return (
    <AlphabeticalPeopleList
      emptyText="We found nobody with a phone number in your contacts"
      getKey={({ phoneNumber }) => phoneNumber}
      people={entries}
    >
      {(contact, isLast) => <FriendContact {...contact} isLastListItem={isLast} />}
    </AlphabeticalPeopleList>
  );
};
