/**
 * The simulated phone that stands behind the services which a browser doesn't have. It holds no drawing, so that
 * unit tests use the same phone as the page. In the browser it is `globalThis.phone`: read `phone.calls`, set
 * `phone.state`, let a call fail with `phone.fail`, or move and turn the phone with `phone.change`.
 */

import { setKeyboardHeight } from "./keyboard";
import { initialPhoneState, type PhoneState } from "./state";

export type ServiceCall = { service: string; name: string; input: unknown };

declare global {
  /** Answers that a page sets before its phone is first called, for whatever the app asks while it starts. */
  var phoneState: Partial<PhoneState> | undefined;
}

const createInitialState = (): PhoneState =>
  structuredClone({ ...initialPhoneState, ...globalThis.phoneState });

const callErrors = new Map<string, string>();
const listeners = new Set<(changes: Partial<PhoneState>) => void>();

export const phone = {
  /** Every call of a simulated service, oldest first. */
  calls: [] as ServiceCall[],

  /** What the phone's person, its address book, its sensors say. Tests change it as they like. */
  state: createInitialState(),

  /** Changes answers and tells the services that follow them: the phone moves, turns, loses its network. */
  change(changes: Partial<PhoneState>): void {
    Object.assign(phone.state, changes);
    for (const listener of [...listeners]) listener(changes);
  },

  /** Calls back at every later change of the answer, until the returned function is called. */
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

  /** Lets every later call of "service.name" fail with the message; null lets it work again. */
  fail(call: string, message: string | null): void {
    if (message === null) callErrors.delete(call);
    else callErrors.set(call, message);
  },

  /** Each service notes its calls here before it answers. */
  record(service: string, name: string, input?: unknown): void {
    phone.calls.push({ service, name, input });
    const errorMessage = callErrors.get(`${service}.${name}`);
    if (errorMessage !== undefined) throw new Error(errorMessage);
  },

  /** Back to how the phone came, between two tests. */
  reset(): void {
    phone.calls.length = 0;
    callErrors.clear();
    phone.state = createInitialState();
  },
};

phone.subscribe("keyboardHeight", setKeyboardHeight);

export type Phone = typeof phone;
