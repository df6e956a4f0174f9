import type { RouteParams } from "../../routes";

/** Tells a picker which class it is for. */
type PickerParams = {
  /** Missing for a new class. */
  readonly id?: number | null;
  /** Whether a new class is a weekly series. */
  readonly isRecurring?: boolean | null;
};

/**
 * Returns the route of the form that opened a picker, with the user's choice as parameters. After a page reload, the form isn't
 * open any more. It then opens anew and needs `id` or `isRecurring` to know which class it is for.
 */
export const getClassFormRoute = (
  { id, isRecurring }: PickerParams,
  choice?: Omit<NonNullable<RouteParams["CreateClassSchedule"]>, "isRecurring">,
) =>
  id == null
    ? // Missing parameters leave those of an open form as they are, so `isRecurring` is only passed when it is true.
      ({
        params: { ...choice, ...(isRecurring && { isRecurring }) },
        routeName: "CreateClassSchedule",
      } as const)
    : ({ params: { ...choice, id }, routeName: "UpdateClassSchedule" } as const);
