import type { RouteParams } from "../../routes";

/**
 * The parameters that tell a picker screen which template it is for. A new template has no `classDetailId`.
 */
export type PickerParams = NonNullable<RouteParams["CreateClassActivity"]>;

/**
 * Returns the route from a picker back to the template form, with the user's choice as parameters.
 * `getClassFormRoute` does the same for scheduled classes.
 */
export const getTemplateFormRoute = (
  { backTo, classDetailId: id, isRecurring }: PickerParams,
  choice?: Pick<NonNullable<RouteParams["CreateClass"]>, "activityId" | "skillLevel">,
) =>
  id == null
    ? ({ params: { ...choice, ...(backTo && { backTo, isRecurring }) }, routeName: "CreateClass" } as const)
    : ({ params: { ...choice, id }, routeName: "UpdateClass" } as const);
