import { type Permission, type PermissionStatus, permissions as phonePermissions } from "@quorvale/device";
import { useOnForeground } from "@quorvale/hooks";
import { useEffect, useState } from "react";
import { generateNoReturn } from "../utilities/handlers";

type Statuses = readonly (PermissionStatus | undefined)[];

const checkPermissionsState = async ({
  permissions,
  setStatuses,
}: {
  permissions: readonly Permission[];
  setStatuses: (statuses: Statuses) => void;
}): Promise<void> => setStatuses(await Promise.all(permissions.map(phonePermissions.check)));

/**
 * Prompts for all permissions that the user can still grant, but only once. Waits until the status of every
 * permission is known.
 */
const requestAllUngrantedOnce = async ({
  hasRequested,
  permissions,
  setHasRequested,
  statuses,
}: {
  hasRequested: boolean;
  permissions: readonly Permission[];
  setHasRequested: (hasRequested: boolean) => void;
  statuses: Statuses;
}): Promise<void> => {
  if (hasRequested || !statuses.every(Boolean)) return;
  await Promise.all(
    permissions.filter((_, index) => statuses[index] === "denied").map(phonePermissions.request),
  );
  setHasRequested(true);
};

/**
 * Prompts for permissions once each time the component mounts. Returns the status of each permission, and
 * whether all prompts have been answered. A status is undefined until it is known. It is checked again when
 * the app returns to the foreground, because the user may have changed it in the phone's settings.
 */
export const usePermissions = <Name extends Permission>({
  permissions,
}: {
  permissions: readonly Name[];
}) => {
  const [statuses, setStatuses] = useState<Statuses>(() => permissions.map(() => undefined));
  const [hasRequested, setHasRequested] = useState(false);
  useEffect(generateNoReturn(checkPermissionsState, { permissions, setStatuses }), [hasRequested]);
  useOnForeground(() => checkPermissionsState({ permissions, setStatuses }), hasRequested);
  useEffect(
    generateNoReturn(requestAllUngrantedOnce, { hasRequested, permissions, setHasRequested, statuses }),
    [statuses],
  );
  const statusByPermission = Object.fromEntries(permissions.map((name, index) => [name, statuses[index]]));
  return [statusByPermission as Partial<Record<Name, PermissionStatus>>, hasRequested] as const;
};
