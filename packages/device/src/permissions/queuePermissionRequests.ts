import type { Permission, PermissionStatus, PermissionsService } from "./types";

/**
 * Makes a permissions service show only one prompt at a time, because a phone ignores a second one. While the
 * prompt for a permission is open, other checks and requests for this permission wait for its result.
 * Otherwise, the user might deny the permission twice, which would block it for good.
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
