import type { Permission, PermissionStatus, PermissionsService } from "./types";

/**
 * A phone shows one question at a time and drops a second one. So questions wait for each other, and whoever wants to know
 * of a permission while its question is open hears the answer: a second refusal in a row would block it for good.
 */
export const queuePermissionRequests = ({ check, request }: PermissionsService): PermissionsService => {
  const pendingResponses = new Map<Permission, Promise<PermissionStatus>>();
  let lastResponse: Promise<unknown> = Promise.resolve();
  return {
    check: (permission) => pendingResponses.get(permission) ?? check(permission),
    request: (permission) => {
      const pendingResponse = pendingResponses.get(permission);
      if (pendingResponse) return pendingResponse;
      const response = lastResponse
        .then(() => request(permission))
        .finally(() => pendingResponses.delete(permission));
      pendingResponses.set(permission, response);
      lastResponse = response.catch(() => undefined);
      return response;
    },
  };
};
