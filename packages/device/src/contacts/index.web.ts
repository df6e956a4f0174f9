import { getSimulatedPermissionStatus } from "../permissions/simulated";
import { getSimulatedPhone } from "../simulator";
import type { ContactsService } from "./types";

export type { PhoneContact } from "./types";

export const contacts: ContactsService = {
  getAll: async () => {
    const phone = await getSimulatedPhone("The address book");
    phone.record("contacts", "getAll");
    if (getSimulatedPermissionStatus(phone, "contacts") !== "granted")
      throw new Error("Contacts permission not granted");
    return phone.state.contacts;
  },
};
