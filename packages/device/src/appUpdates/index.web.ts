import { alert } from "../alerts";
import { getSimulatedPhone } from "../simulator";
import type { AppUpdatesComponent, AppUpdatesService } from "./types";

export const appUpdates: AppUpdatesService = {
  checkForUpdate: async () => {
    const phone = await getSimulatedPhone("Update service");
    phone.record("appUpdates", "checkForUpdate");
    return phone.state.appUpdate;
  },
  install: async () => {
    const phone = await getSimulatedPhone("Update service");
    phone.record("appUpdates", "install");
    await new Promise<void>((resolve) => {
      const install = () => {
        phone.state.runningPackage = phone.state.appUpdate;
        phone.state.appUpdate = null;
        resolve();
      };
      alert("Update available", "An update is available. Would you like to install it?", [
        { text: "Ignore", onPress: resolve },
        { text: "Install", onPress: install },
      ]);
    });
  },
  getRunningPackage: async () => {
    const phone = await getSimulatedPhone("Update service");
    phone.record("appUpdates", "getRunningPackage");
    return phone.state.runningPackage;
  },
};

/** Renders nothing, because a web page always has the newest code. */
export const AppUpdates: AppUpdatesComponent = () => null;
