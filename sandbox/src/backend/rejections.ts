/**
 * An answer that says no: the text reaches the caller as it is. Anything else that is thrown counts as a fault of the
 * sandbox and is also written to its log.
 */
export class RequestRejection extends Error {
  override name = "RequestRejection";
}

export function rejectRequest(text: string): never {
  throw new RequestRejection(text);
}

export function rejectAsNotFound(what: string): never {
  throw new RequestRejection(`${what} not found`);
}

export function rejectAsForbidden(): never {
  throw new RequestRejection("You are not allowed to do that");
}
