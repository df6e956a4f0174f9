import type { RouteParams } from "../../routes";

/** What a picker has to know of the template that it is for. Only one that exists has a `classDetailId`. */
export type PickerParams = NonNullable<RouteParams["CreateClassActivity"]>;

/** The form that a picker belongs to, with what was picked: `getClassFormRoute` for templates. */
export const getTemplateFormRoute = (
  { backTo, classDetailId: id, isRecurring }: PickerParams,
  choice?: Pick<NonNullable<RouteParams["CreateClass"]>, "activityId" | "skillLevel">,
) =>
  id == null
    ? ({ params: { ...choice, ...(backTo && { backTo, isRecurring }) }, routeName: "CreateClass" } as const)
    : ({ params: { ...choice, id }, routeName: "UpdateClass" } as const);
