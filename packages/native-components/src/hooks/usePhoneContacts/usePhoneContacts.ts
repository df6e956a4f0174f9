import { type PhoneContact, permissions } from "@quorvale/device";
import { useEffect, useState } from "react";
import { AppState } from "react-native";
import { getContacts } from "../../utilities/device";

/**
 * The phone's address book, for which the person is asked when need be; null until it has been read. Whoever refused and
 * comes back from the phone's settings needn't open the screen again.
 */
export const usePhoneContacts = (): { contacts: readonly PhoneContact[] | null; isRefused: boolean } => {
  const [contacts, setContacts] = useState<readonly PhoneContact[] | null>(null);
  const [isRefused, setIsRefused] = useState(false);
  useEffect(() => {
    if (!isRefused) {
      getContacts().then(setContacts, () => setIsRefused(true));
      return;
    }
    const subscription = AppState.addEventListener("change", async (state) => {
      if (state === "active" && (await permissions.check("contacts")) === "granted") setIsRefused(false);
    });
    return () => subscription.remove();
  }, [isRefused]);
  return { contacts, isRefused };
};
