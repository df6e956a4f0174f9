/*
 * Opens addresses on a phone through React Native's Linking, except that settings addresses go to
 * openSettings; for a kind of address that isn't allowed, canOpen answers false while open
 * rejects.
 */
import { Linking } from "react-native";
import { assertAllowedAddress, isAllowedAddress, isSettingsAddress } from "./allowedAddresses";
import type { AddressService } from "./types";

export { isWebAddress } from "./allowedAddresses";

export const addresses: AddressService = {
  canOpen: async (address) =>
    isAllowedAddress(address) && (isSettingsAddress(address) || (await Linking.canOpenURL(address))),
  open: async (address) => {
    assertAllowedAddress(address);
    // Only iOS knows the settings by an address.
    if (isSettingsAddress(address)) await Linking.openSettings();
    else await Linking.openURL(address);
  },
};
