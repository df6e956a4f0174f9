/**
 * An answer that says no: the text reaches the caller as it is. Anything else that is thrown counts as a fault of the
 * sandbox and is also written to its log.
 */
export class Refusal extends Error {
  override name = "Refusal";
}

export function refuse(text: string): never {
  throw new Refusal(text);
}

export function notFound(what: string): never {
  throw new Refusal(`${what} not found`);
}

export function notAllowed(): never {
  throw new Refusal("You are not allowed to do that");
}
