import type { RouteParams } from "../../routes";

/** The parameters that tell a picker screen which class it is for. */
type PickerParams = {
  /** Undefined for a new class. */
  readonly id?: number | null;
  /** Whether a new class is a weekly series. */
  readonly isRecurring?: boolean | null;
};

/**
 * Returns the route that leads from a picker back to the class form, with the user's choice as parameters. `id` or `isRecurring`
 * tells the form which class it is for. The form needs this if the page was reloaded while the picker was open, because the form
 * then has to open again.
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
