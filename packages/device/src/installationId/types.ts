/** A random id that stays the same for one installation of the app. */
export type GetInstallationId = () => Promise<string>;
