/**
 * The simulated phone that stands behind the services which a browser doesn't have. It holds no drawing, so that
 * unit tests use the same phone as the page. In the browser it is `globalThis.phone`: read `phone.calls`, set
 * `phone.answers`, or let a call fail with `phone.fail`.
 */
import { type PhoneAnswers, sandboxAnswers } from "./answers";

export type PhoneCall = { service: string; name: string; input: unknown };

const failures = new Map<string, string>();

export const phone = {
  /** Every call of a simulated service, oldest first. */
  calls: [] as PhoneCall[],

  /** What the phone's person, its address book, its sensors say. Tests change it as they like. */
  answers: structuredClone(sandboxAnswers) as PhoneAnswers,

  /** Lets every later call of "service.name" fail with the message; null lets it work again. */
  fail(call: string, message: string | null): void {
    if (message === null) failures.delete(call);
    else failures.set(call, message);
  },

  /** Each service notes its calls here before it answers. */
  record(service: string, name: string, input?: unknown): void {
    phone.calls.push({ service, name, input });
    const failure = failures.get(`${service}.${name}`);
    if (failure !== undefined) throw new Error(failure);
  },

  /** Back to how the phone came, between two tests. */
  reset(): void {
    phone.calls.length = 0;
    failures.clear();
    phone.answers = structuredClone(sandboxAnswers) as PhoneAnswers;
  },
};

export type Phone = typeof phone;
