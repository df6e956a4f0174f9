import { platform } from "../platform";
import { getSimulatedPhone } from "../simulator";
import { assertAllowedUrl, isAllowedUrl, isWebUrl } from "./allowedUrls";
import { externalWindowName } from "./externalWindow";
import type { UrlOpener } from "./types";

export { isWebUrl } from "./allowedUrls";

const browser: UrlOpener = {
  canOpen: async (address) => isAllowedUrl(address),
  open: async (address) => {
    assertAllowedUrl(address);
    window.location.assign(address);
  },
};

const simulatedPhone: UrlOpener = {
  canOpen: async (address) => {
    const phone = await getSimulatedPhone("Opening an address");
    phone.record("urlOpener", "canOpen", address);
    return isAllowedUrl(address) && phone.state.canOpenUrls;
  },
  open: async (address) => {
    assertAllowedUrl(address);
    const phone = await getSimulatedPhone("Opening an address");
    phone.record("urlOpener", "open", address);
    if (isWebUrl(address)) {
      // The app's page stays; unit tests have no browser to open another one.
      const page = globalThis.window?.open?.(address);
      if (page) Object.assign(page, { name: externalWindowName, opener: null });
      return;
    }
    const { showExternalApp } = await import("./ExternalApp");
    await showExternalApp(address, phone);
  },
};

export const urlOpener: UrlOpener = platform === "web" ? browser : simulatedPhone;
