import { useState } from "react";
import { graphql } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useBackHandler } from "../../hooks/useBackHandler";
import { usePhoneContacts } from "../../hooks/usePhoneContacts";
import { useRemainingBuddyPasses } from "../../hooks/useRemainingBuddyPasses";
import type { ScreenProps } from "../../routes";
import { generateBack } from "../../utilities/navigation";
import { convertPhoneNumber } from "../../utilities/phoneNumbers";
import { SendBuddyPassToContact } from "./SendBuddyPassToContact";
import { useSendBuddyPass } from "./useSendBuddyPass";

const userQuery = graphql(`
  query SendBuddyPassToContact_user($input: UserInput!) {
    user(input: $input) { id phoneNumber }
  }
`);

export const SendBuddyPassToContactDataLayer = ({ navigation }: ScreenProps<"SendBuddyPassToContact">) => {
  const { entries: contacts, isDenied } = usePhoneContacts();
  const { data } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const ownNumber = convertPhoneNumber(data?.user?.phoneNumber);
  const { countRemaining, refetch } = useRemainingBuddyPasses();
  const [search, setSearch] = useState("");
  useBackHandler(!!search, () => setSearch(""));
  const [selectedPhoneNumber, setSelectedPhoneNumber] = useState<string | null>(null);
  const onBack = generateBack({ backupRouteName: "BuddyPasses", navigation });
  const [send, isSending] = useSendBuddyPass({
    // Doesn't navigate if the member has already left this screen.
    goBack: () => navigation.isFocused() && onBack(),
    refetch,
    userId: useAuthorizedUserId(),
  });
  const entries =
    contacts?.filter(({ name, phoneNumber }) => phoneNumber !== ownNumber && name.includes(search)) ?? null;
  // Undefined while a search hides the selected contact. The pass can't be sent then, because the member
  // wouldn't see who gets it.
  const selectedEntry = entries?.find(({ phoneNumber }) => phoneNumber === selectedPhoneNumber);
  return (
    <SendBuddyPassToContact
      countRemaining={countRemaining}
      entries={entries}
      hasNoAccess={isDenied}
      onBack={onBack}
      onSelect={(phoneNumber) =>
        setSelectedPhoneNumber((current) => (current === phoneNumber ? null : phoneNumber))
      }
      onSend={selectedEntry && !isSending ? () => send(selectedEntry.phoneNumber) : null}
      search={search}
      selectedPhoneNumber={selectedPhoneNumber}
      setSearch={setSearch}
    />
  );
};
