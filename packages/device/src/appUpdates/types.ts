import type { ComponentType } from "react";

/** An update of the app's code that came over the air. */
export type AppPackage = { hash: string; label: string; deploymentKey: string; description?: string };

export type AppUpdatesService = {
  /** The update that the service has for the running code, or null when there is none. */
  checkForUpdate: () => Promise<AppPackage | null>;
  /** Offers the update in the service's own dialog; once accepted it is installed and the app starts anew. */
  install: () => Promise<void>;
  /** Null when the app runs the code that it was installed with. */
  getRunningPackage: () => Promise<AppPackage | null>;
};

/** Draws nothing: once in a run it fetches an update, which the next start of the app uses. */
export type AppUpdatesComponent = ComponentType;
