/**
 * The simulated phone, which provides the services that a browser doesn't have. In the browser, it is
 * `globalThis.phone`. It must not render anything, because unit tests use it as well.
 *
 * Tests can:
 * - read the recorded function calls from `phone.calls`
 * - set values in `phone.state`
 * - make a function fail with `phone.setCallError`
 * - move or rotate the phone with `phone.change`
 */

import { setKeyboardHeight } from "./keyboard";
import { initialPhoneState, type PhoneState } from "./state";

export type ServiceCall = { service: string; name: string; input: unknown };

declare global {
  /**
   * Initial state of the simulated phone, for values that the app reads while it starts. Tests set it in the
   * page before the phone is first used.
   */
  var phoneState: Partial<PhoneState> | undefined;
}

const createInitialState = (): PhoneState =>
  structuredClone({ ...initialPhoneState, ...globalThis.phoneState });

const callErrors = new Map<string, string>();
const listeners = new Set<(changes: Partial<PhoneState>) => void>();

export const phone = {
  /** All recorded calls to the services' functions, the oldest first. */
  calls: [] as ServiceCall[],

  /**
   * The current state of the simulated phone, such as its position, its contacts and the choices of its user.
   * Tests can change it at any time.
   */
  state: createInitialState(),

  /**
   * Changes the state of the simulated phone, for example its position or orientation. Notifies the services
   * that subscribed to the changed values.
   */
  change(changes: Partial<PhoneState>): void {
    Object.assign(phone.state, changes);
    for (const listener of [...listeners]) listener(changes);
  },

  /** Calls `onChange` after each `change` of this value, until the returned function is called. */
  subscribe<Name extends keyof PhoneState>(
    name: Name,
    onChange: (value: PhoneState[Name]) => void,
  ): () => void {
    const listener = (changes: Partial<PhoneState>) => {
      if (name in changes) onChange(phone.state[name]);
    };
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  /**
   * Makes a service's function fail with this message from now on. `call` names the function, such as
   * "calendar.createEvent". If the message is null, the function works again.
   */
  setCallError(call: string, message: string | null): void {
    if (message === null) callErrors.delete(call);
    else callErrors.set(call, message);
  },

  /**
   * Records a function call. Every function of a simulated service has to call this before it returns a
   * result. Throws the error that was set with `setCallError`, if there is one.
   */
  record(service: string, name: string, input?: unknown): void {
    phone.calls.push({ service, name, input });
    const errorMessage = callErrors.get(`${service}.${name}`);
    if (errorMessage !== undefined) throw new Error(errorMessage);
  },

  /** Restores the initial state between two tests. */
  reset(): void {
    phone.calls.length = 0;
    callErrors.clear();
    phone.state = createInitialState();
  },
};

phone.subscribe("keyboardHeight", setKeyboardHeight);

export type Phone = typeof phone;
