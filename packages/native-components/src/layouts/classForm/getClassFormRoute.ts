import type { RouteParams } from "../../routes";

/** The parameters that tell a picker screen which class it is for. */
type PickerParams = {
  /** Undefined for a new class. */
  readonly id?: number | null;
  /** Whether a new class is a weekly series. */
  readonly isRecurring?: boolean | null;
};

/**
 * Returns the route from a picker back to the class form, with the user's choice as parameters. `id` or
 * `isRecurring` tells the form which class it is for. After a page reload in the picker, the form has to open
 * again and needs this.
 */
export const getClassFormRoute = (
  { id, isRecurring }: PickerParams,
  choice?: Omit<NonNullable<RouteParams["CreateClassSchedule"]>, "isRecurring">,
) =>
  id == null
    ? // Only pass `isRecurring` if it is true. An open form keeps its values for all parameters that aren't passed.
      ({
        params: { ...choice, ...(isRecurring && { isRecurring }) },
        routeName: "CreateClassSchedule",
      } as const)
    : ({ params: { ...choice, id }, routeName: "UpdateClassSchedule" } as const);
