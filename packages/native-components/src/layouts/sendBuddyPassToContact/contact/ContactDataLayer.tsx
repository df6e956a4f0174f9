import { getFullname } from "@quorvale/core";
import { graphql } from "../../../graphql";
import { useUserByPhoneNumber } from "../../../hooks/useUserByPhoneNumber";
import type { ContactEntry } from "../../../utilities/contacts";
import { Contact } from "./Contact";

const userQuery = graphql(`
  query GroupContact_userByPhoneNumber($input: UserByPhoneNumberInput!) {
    userByPhoneNumber(input: $input) { id firstname lastname photo }
  }
`);

type ContactDataLayerProps = ContactEntry & { isSelected: boolean; onSelect: (phoneNumber: string) => void };

/**
 * A contact from the phone's address book. If the contact has an account, the row shows its name and photo.
 */
export const ContactDataLayer = ({
  firstname,
  isSelected,
  lastname,
  name: originalName,
  onSelect,
  phoneNumber,
  photo,
}: ContactDataLayerProps) => {
  const member = useUserByPhoneNumber(userQuery, phoneNumber);
  const user = {
    firstname: member?.firstname || firstname,
    lastname: member?.lastname || lastname,
    photo: member?.photo || photo,
  };
  const name = getFullname(user);
  return (
    <Contact
      isSelected={isSelected}
      name={name === originalName ? name : `${name} (${originalName})`}
      onPress={() => onSelect(phoneNumber)}
      user={user}
      phoneNumber={phoneNumber}
    />
  );
};
