import { startUpSettings } from "../settings/startUpSettings";
import type { Phone } from "./phone";

declare global {
  var phone: Phone | undefined;
}

/**
 * Returns the simulated phone, which only the sandbox has. Elsewhere, this function throws an error that says
 * that the service isn't available.
 */
export const getSimulatedPhone = async (service: string): Promise<Phone> => {
  if (!startUpSettings.isPhoneSimulated) throw new Error(`${service} is not available in the browser`);
  const { phone } = await import("./phone");
  globalThis.phone ??= phone;
  return phone;
};

/**
 * Records a function call in `phone.calls`. Use this in services that don't need the simulated phone for
 * anything else. Does nothing outside of the sandbox.
 */
export const recordCall = (service: string, name: string, input?: unknown): void => {
  if (!startUpSettings.isPhoneSimulated) return;
  void getSimulatedPhone(service).then((phone) => phone.record(service, name, input));
};
