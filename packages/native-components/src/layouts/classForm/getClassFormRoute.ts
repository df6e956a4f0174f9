import type { RouteParams } from "../../routes";

/** The parameters that tell a picker screen which class it is for. */
type PickerParams = {
  /** Undefined for a new class. */
  readonly id?: number | null;
  /** Whether a new class is a weekly series. */
  readonly isRecurring?: boolean | null;
};

/**
 * Returns the route that leads from a picker back to the class form, with the user's choice as parameters. If the page was
 * reloaded while the picker was open, the form has to open again. It then needs `id` or `isRecurring` to know which class it is
 * for.
 */
export const getClassFormRoute = (
  { id, isRecurring }: PickerParams,
  choice?: Omit<NonNullable<RouteParams["CreateClassSchedule"]>, "isRecurring">,
) =>
  id == null
    ? // An open form keeps its old value of each parameter that isn't passed. So `isRecurring` is only passed if it is true.
      ({
        params: { ...choice, ...(isRecurring && { isRecurring }) },
        routeName: "CreateClassSchedule",
      } as const)
    : ({ params: { ...choice, id }, routeName: "UpdateClassSchedule" } as const);
