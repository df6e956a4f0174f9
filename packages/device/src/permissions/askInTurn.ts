import type { Permission, PermissionStatus } from "./types";

type Ask = (permission: Permission) => Promise<PermissionStatus>;

/**
 * A phone shows one question at a time and drops a second one. So questions wait for each other, and callers who want
 * the same permission at the same time share one question: a second refusal in a row would block it for good.
 */
export const askInTurn = (ask: Ask): Ask => {
  const open = new Map<Permission, Promise<PermissionStatus>>();
  let last: Promise<unknown> = Promise.resolve();
  return (permission) => {
    const shared = open.get(permission);
    if (shared) return shared;
    const asked = last.then(() => ask(permission)).finally(() => open.delete(permission));
    open.set(permission, asked);
    last = asked.catch(() => undefined);
    return asked;
  };
};
