import { platform } from "../platform";
import { getSimulatedPhone } from "../simulator";
import { assertAllowedUrl, isAllowedUrl, isWebUrl } from "./allowedUrls";
import { externalWindowName } from "./externalWindow";
import type { UrlOpener } from "./types";

export { isWebUrl } from "./allowedUrls";
export type { OpenUrlOptions } from "./types";

const browserUrlOpener: UrlOpener = {
  canOpen: async (url) => isAllowedUrl(url),
  open: async (url, { opensInSameTab = false } = {}) => {
    assertAllowedUrl(url);
    // Other URLs open an app. In a new tab, they would leave an empty page behind.
    if (isWebUrl(url) && !opensInSameTab) window.open(url, "_blank", "noopener");
    else window.location.assign(url);
  },
};

const simulatedUrlOpener: UrlOpener = {
  canOpen: async (url) => {
    const phone = await getSimulatedPhone("Opening URLs");
    phone.record("urlOpener", "canOpen", url);
    return isAllowedUrl(url) && phone.state.canOpenUrls;
  },
  open: async (url) => {
    assertAllowedUrl(url);
    const phone = await getSimulatedPhone("Opening URLs");
    phone.record("urlOpener", "open", url);
    if (isWebUrl(url)) {
      // Open a new window, so that the app's page stays open. Unit tests can't open a window.
      const newWindow = globalThis.window?.open?.(url);
      if (newWindow) Object.assign(newWindow, { name: externalWindowName, opener: null });
      return;
    }
    const { showExternalApp } = await import("./ExternalApp");
    await showExternalApp(url, phone);
  },
};

export const urlOpener: UrlOpener = platform === "web" ? browserUrlOpener : simulatedUrlOpener;
