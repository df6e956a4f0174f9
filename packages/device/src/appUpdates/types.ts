import type { ComponentType } from "react";

/** An over-the-air update of the app's code. */
export type AppPackage = { hash: string; label: string; deploymentKey: string; description?: string };

export type AppUpdatesService = {
  /** Returns the update that can be installed, or null if there is none. */
  checkForUpdate: () => Promise<AppPackage | null>;
  /** Offers the update in a dialog. If the user accepts, the update is installed and the app restarts. */
  install: () => Promise<void>;
  /** Returns the update that the app is running, or null if no update is installed. */
  getRunningPackage: () => Promise<AppPackage | null>;
};

/**
 * Component that downloads the available update after each start of the app. The update is used from the next
 * start on. Renders nothing.
 */
export type AppUpdatesComponent = ComponentType;
