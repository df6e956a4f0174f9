import { useApolloClient } from "@apollo/client/react";
import { permissions } from "@quorvale/device";
import { useOnForeground } from "@quorvale/hooks";
import { useEffect, useState } from "react";
import { type ContactEntry, getContactEntries } from "../utilities/contacts";
import { getContacts } from "../utilities/device";

/**
 * Returns the phone numbers of the user's contacts, or null until they have loaded. Prompts for access to the
 * contacts if necessary. If the user grants it later in the phone's settings, the contacts load when the app
 * returns to the foreground.
 */
export const usePhoneContacts = (): { entries: readonly ContactEntry[] | null; isDenied: boolean } => {
  const [entries, setEntries] = useState<readonly ContactEntry[] | null>(null);
  const [isDenied, setIsDenied] = useState(false);
  const { cache } = useApolloClient();
  // Some contacts may have become members since the last time. So the cache forgets which phone numbers
  // belong to no member.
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
