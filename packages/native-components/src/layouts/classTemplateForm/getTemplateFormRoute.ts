import type { RouteParams } from "../../routes";

/** Tells a picker which template it is for. A new template has no `classDetailId`. */
export type PickerParams = NonNullable<RouteParams["CreateClassActivity"]>;

/** Returns the route of the form that opened a picker, with the user's choice: `getClassFormRoute` for templates. */
export const getTemplateFormRoute = (
  { backTo, classDetailId: id, isRecurring }: PickerParams,
  choice?: Pick<NonNullable<RouteParams["CreateClass"]>, "activityId" | "skillLevel">,
) =>
  id == null
    ? ({ params: { ...choice, ...(backTo && { backTo, isRecurring }) }, routeName: "CreateClass" } as const)
    : ({ params: { ...choice, id }, routeName: "UpdateClass" } as const);
