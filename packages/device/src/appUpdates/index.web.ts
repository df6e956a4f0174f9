import { getSimulatedPhone } from "../simulator";
import { confirmInstallation } from "./confirmInstallation";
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
    if (!(await confirmInstallation())) return;
    phone.state.runningPackage = phone.state.appUpdate;
    phone.state.appUpdate = null;
  },
  getRunningPackage: async () => {
    const phone = await getSimulatedPhone("Update service");
    phone.record("appUpdates", "getRunningPackage");
    return phone.state.runningPackage;
  },
};

/** Renders nothing, because a web page always has the newest code. */
export const AppUpdates: AppUpdatesComponent = () => null;
