import { useApolloClient } from "@apollo/client/react";
import { permissions } from "@quorvale/device";
import { useOnReturn } from "@quorvale/hooks";
import { useEffect, useState } from "react";
import { type ContactEntry, getContactEntries } from "../../utilities/contacts";
import { getContacts } from "../../utilities/device";

/**
 * The numbers of the phone's address book, for which the person is asked when need be; null until it has been read. Whoever
 * refused and comes back from the phone's settings needn't open the screen again.
 */
export const usePhoneContacts = (): { entries: readonly ContactEntry[] | null; isRefused: boolean } => {
  const [entries, setEntries] = useState<readonly ContactEntry[] | null>(null);
  const [isRefused, setIsRefused] = useState(false);
  const { cache } = useApolloClient();
  // Whoever had no account at the last look may have joined since.
  useEffect(() => {
    cache.modify({ fields: { userByPhoneNumber: (owner, { DELETE }) => owner ?? DELETE } });
  }, [cache]);
  useEffect(() => {
    if (!isRefused)
      getContacts()
        .then(getContactEntries)
        .then(setEntries, () => setIsRefused(true));
  }, [isRefused]);
  useOnReturn(async () => {
    if ((await permissions.check("contacts")) === "granted") setIsRefused(false);
  }, isRefused);
  return { entries, isRefused };
};
