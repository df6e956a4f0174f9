import type { RouteParams } from "../../routes";

/** What a picker has to know of the class that it is for. */
type PickerParams = {
  /** Only a class that exists has one. */
  readonly id?: number | null;
  /** Whether a new class is a weekly series. */
  readonly isRecurring?: boolean | null;
};

/**
 * The form that a picker belongs to, with what was picked. After a reload that form isn't open, and has to be told what it
 * is about.
 */
export const getClassFormRoute = (
  { id, isRecurring }: PickerParams,
  choice?: Omit<NonNullable<RouteParams["CreateClassSchedule"]>, "isRecurring">,
) =>
  id == null
    ? // An open form stays what it is: only what is given replaces its own parameters.
      ({
        params: { ...choice, ...(isRecurring && { isRecurring }) },
        routeName: "CreateClassSchedule",
      } as const)
    : ({ params: { ...choice, id }, routeName: "UpdateClassSchedule" } as const);
