import type { ComponentType } from "react";

/** An over-the-air update of the app's code. */
export type AppPackage = { hash: string; label: string; deploymentKey: string; description?: string };

export type AppUpdatesService = {
  /** Returns the available update for the running code, or null if there is none. */
  checkForUpdate: () => Promise<AppPackage | null>;
  /** Offers the update in the update service's own dialog. If the user accepts, the update is installed and the app restarts. */
  install: () => Promise<void>;
  /** Returns the running update, or null if the app runs the code that it was installed with. */
  getRunningPackage: () => Promise<AppPackage | null>;
};

/**
 * Component that renders nothing. After each start of the app, it downloads an available update, which is used from the next
 * start on.
 */
export type AppUpdatesComponent = ComponentType;
