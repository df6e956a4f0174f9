import { startUpSettings } from "../settings/startUpSettings";
import type { Phone } from "./phone";

declare global {
  var phone: Phone | undefined;
}

/**
 * The simulated phone, loaded when it is first called. Outside the sandbox there is none: a service without a
 * counterpart in the browser then says that it isn't available.
 */
export const getSimulatedPhone = async (service: string): Promise<Phone> => {
  if (!startUpSettings.isPhoneSimulated) throw new Error(`${service} is not available in the browser`);
  const { phone } = await import("./phone");
  globalThis.phone ??= phone;
  return phone;
};

/** Notes a call of a service that does its work in the browser, with or without the simulated phone. */
export const recordCall = (service: string, name: string, input?: unknown): void => {
  if (!startUpSettings.isPhoneSimulated) return;
  void getSimulatedPhone(service).then((phone) => phone.record(service, name, input));
};
