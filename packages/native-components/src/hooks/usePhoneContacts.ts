import { useApolloClient } from "@apollo/client/react";
import { permissions } from "@quorvale/device";
import { useOnForeground } from "@quorvale/hooks";
import { useEffect, useState } from "react";
import { type ContactEntry, getContactEntries } from "../utilities/contacts";
import { getContacts } from "../utilities/device";

/**
 * The numbers of the phone's address book, for which the person is asked when need be; null until it has been read. Whoever
 * refused and comes back from the phone's settings needn't open the screen again.
 */
export const usePhoneContacts = (): { entries: readonly ContactEntry[] | null; isDenied: boolean } => {
  const [entries, setEntries] = useState<readonly ContactEntry[] | null>(null);
  const [isDenied, setIsDenied] = useState(false);
  const { cache } = useApolloClient();
  // Whoever had no account at the last look may have joined since.
  useEffect(() => {
    cache.modify({ fields: { userByPhoneNumber: (owner, { DELETE }) => owner ?? DELETE } });
  }, [cache]);
  useEffect(() => {
    if (!isDenied)
      getContacts()
        .then(getContactEntries)
        .then(setEntries, () => setIsDenied(true));
  }, [isDenied]);
  useOnForeground(async () => {
    if ((await permissions.check("contacts")) === "granted") setIsDenied(false);
  }, isDenied);
  return { entries, isDenied };
};
