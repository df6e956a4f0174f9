/*
 * Opens addresses when the app runs in a browser. On the "web" platform, the address replaces the
 * current page; on other platforms, a simulated phone records the calls, opens web addresses in
 * another window and passes other allowed ones to showOutsideProgram.
 */
import { platform } from "../platform";
import { getSimulatedPhone } from "../simulator";
import { assertAllowedAddress, isAllowedAddress, isWebAddress } from "./allowedAddresses";
import { outsideWindowName } from "./outsideWindow";
import type { AddressService } from "./types";

export { isWebAddress } from "./allowedAddresses";

const browser: AddressService = {
  canOpen: async (address) => isAllowedAddress(address),
  open: async (address) => {
    assertAllowedAddress(address);
    window.location.assign(address);
  },
};

const simulatedPhone: AddressService = {
  canOpen: async (address) => {
    const phone = await getSimulatedPhone("Opening an address");
    phone.record("addresses", "canOpen", address);
    return isAllowedAddress(address) && phone.answers.canOpenAddresses;
  },
  open: async (address) => {
    // Checked before the recording, so a refused address rejects and leaves no "open" entry,
    // whereas canOpen records every address.
    assertAllowedAddress(address);
    const phone = await getSimulatedPhone("Opening an address");
    phone.record("addresses", "open", address);
    if (isWebAddress(address)) {
      // The app's page stays; unit tests have no browser to open another one.
      const page = globalThis.window?.open?.(address);
      // Clearing opener cuts the new page's reference to the app's window.
      if (page) Object.assign(page, { name: outsideWindowName, opener: null });
      return;
    }
    const { showOutsideProgram } = await import("./OutsideProgram");
    await showOutsideProgram(address, phone);
  },
};

export const addresses: AddressService = platform === "web" ? browser : simulatedPhone;
