/** An error whose message is meant for the caller. All other errors are logged as bugs in the sandbox. */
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
