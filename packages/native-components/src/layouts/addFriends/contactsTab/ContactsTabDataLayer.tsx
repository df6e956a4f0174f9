/*
 * Shows one of three views, depending on what `usePhoneContacts` returns: a notice when access is
 * denied, a placeholder while there are no entries, or the alphabetical list.
 */
import { NoContactsAccess } from "../../../components/noContactsAccess";
import { PeopleListPlaceholder } from "../../../components/peopleListLoader";
import { usePhoneContacts } from "../../../hooks/usePhoneContacts";
import { AlphabeticalPeopleList } from "../AlphabeticalPeopleList";
import { FriendContact } from "./FriendContact";

/** Lists the phone's contacts, whom the user can add as friends or invite. */
export const ContactsTabDataLayer = () => {
  const { entries, isDenied } = usePhoneContacts();
  if (isDenied) return <NoContactsAccess purpose="find your friends" />;
  // An empty array is truthy, so a phone without usable contacts gets past this check and sees the
  // list's `emptyText`.
  if (!entries) return <PeopleListPlaceholder />;
  return (
    <AlphabeticalPeopleList
      emptyText="We couldn’t find any phone numbers in your contacts"
      getKey={({ phoneNumber }) => phoneNumber}
      people={entries}
    >
      {(contact, isLast) => <FriendContact {...contact} isLastListItem={isLast} />}
    </AlphabeticalPeopleList>
  );
};
