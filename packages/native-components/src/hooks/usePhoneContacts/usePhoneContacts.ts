import { useApolloClient } from "@apollo/client/react";
import { type PhoneContact, permissions } from "@quorvale/device";
import { useOnReturn } from "@quorvale/hooks";
import { useEffect, useState } from "react";
import { getContacts } from "../../utilities/device";

/**
 * The phone's address book, for which the person is asked when need be; null until it has been read. Whoever refused and
 * comes back from the phone's settings needn't open the screen again.
 */
export const usePhoneContacts = (): { contacts: readonly PhoneContact[] | null; isRefused: boolean } => {
  const [contacts, setContacts] = useState<readonly PhoneContact[] | null>(null);
  const [isRefused, setIsRefused] = useState(false);
  const { cache } = useApolloClient();
  // Whoever had no account at the last look may have joined since.
  useEffect(() => {
    cache.modify({ fields: { userByPhoneNumber: (owner, { DELETE }) => owner ?? DELETE } });
  }, [cache]);
  useEffect(() => {
    if (!isRefused) getContacts().then(setContacts, () => setIsRefused(true));
  }, [isRefused]);
  useOnReturn(async () => {
    if ((await permissions.check("contacts")) === "granted") setIsRefused(false);
  }, isRefused);
  return { contacts, isRefused };
};
