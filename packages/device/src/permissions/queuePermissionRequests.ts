import type { Permission, PermissionStatus, PermissionsService } from "./types";

/**
 * A phone shows one question at a time and drops a second one. So questions wait for each other, and whoever wants to know
 * of a permission while its question is open hears the answer: a second refusal in a row would block it for good.
 */
export const queuePermissionRequests = ({ check, request }: PermissionsService): PermissionsService => {
  const open = new Map<Permission, Promise<PermissionStatus>>();
  let last: Promise<unknown> = Promise.resolve();
  return {
    check: (permission) => open.get(permission) ?? check(permission),
    request: (permission) => {
      const shared = open.get(permission);
      if (shared) return shared;
      const asked = last.then(() => request(permission)).finally(() => open.delete(permission));
      open.set(permission, asked);
      last = asked.catch(() => undefined);
      return asked;
    },
  };
};
