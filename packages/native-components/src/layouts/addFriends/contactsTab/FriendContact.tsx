import { useNavigation } from "@react-navigation/native";
import { Friend } from "../../../components/friend";
import { FriendButton } from "../../../components/friendButton";
import { graphql } from "../../../graphql";
import { useUserByPhoneNumber } from "../../../hooks/useUserByPhoneNumber";
import type { ContactEntry } from "../../../utilities/contacts";
import { generateGoToRoute } from "../../../utilities/navigation";

const userQuery = graphql(
  `
  query FriendContact_userByPhoneNumber($input: UserByPhoneNumberInput!) {
    userByPhoneNumber(input: $input) { id firstname lastname photo ...FriendButton }
  }
`,
  [FriendButton.fragments.user],
);

/**
 * Shows a contact from the phone's address book. If the contact has an account, shows the account's name and
 * photo.
 */
export const FriendContact = ({
  firstname: contactFirstname,
  isLastListItem,
  lastname: contactLastname,
  phoneNumber,
  photo,
}: ContactEntry & { isLastListItem: boolean }) => {
  const navigation = useNavigation();
  const account = useUserByPhoneNumber(userQuery, phoneNumber);
  const firstname = account?.firstname || contactFirstname;
  const lastname = account?.lastname || contactLastname;
  const showProfile =
    account && generateGoToRoute({ navigation, params: { userId: account.id }, routeName: "UserProfile" });
  return (
    <Friend
      firstname={firstname}
      // Hides the "Invite" button until the lookup has finished, because the contact may already have an
      // account.
      isIdentifying={account === undefined}
      isLastListItem={isLastListItem}
      lastname={lastname}
      onSelect={showProfile ?? undefined}
      phoneNumber={phoneNumber}
      photo={photo}
      user={account && { ...account, firstname, lastname }}
    />
  );
};
