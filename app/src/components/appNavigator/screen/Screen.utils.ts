import { hasInvalidId, routes, type ScreenProps } from "@quorvale/native-components/src/routes";
import { loadableScreen } from "@quorvale/native-components/src/utilities/components";
import type { ComponentType } from "react";
import { screens } from "../screens";

export const NotFound = loadableScreen(() =>
  import("@quorvale/native-components/src/components/notFound").then((m) => m.NotFound),
);

const MembersOnly = loadableScreen(() => import("./MembersOnly").then((m) => m.MembersOnly));

/**
 * Returns the id of the class if only the instructor of this class may open the page. Returns null for all
 * other pages.
 */
export const getInstructorOnlyClassId = ({ name, params }: ScreenProps["route"]): number | null => {
  const { ownClass } = routes[name];
  const values: Readonly<Record<string, unknown>> = { ...params };
  const id = ownClass && values[ownClass];
  return typeof id === "number" ? id : null;
};

export const getComponent = ({
  isGuest,
  route,
}: Pick<ScreenProps, "route"> & { isGuest: boolean }): ComponentType<ScreenProps> => {
  if (hasInvalidId(route.name, route.params)) return NotFound;
  if (isGuest && routes[route.name].needsAccount) return MembersOnly;
  // The cast is safe, because `screens` maps each route to the screen that expects its parameters.
  return screens[route.name] as ComponentType<ScreenProps>;
};
