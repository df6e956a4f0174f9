import type { ScreenProps } from "../../routes";
import { returnWithParams } from "../../utilities/navigation";
import { getClassFormRoute } from "../classForm";

type Options = {
  backTo?: string | null;
  /** Whether the class that is being scheduled is a weekly series. */
  isRecurring?: boolean | null;
  navigation: Pick<ScreenProps<"CreateClass">["navigation"], "dispatch" | "getState">;
};

/**
 * Creates a handler that closes this form after the template was created. If it stayed open, saving again
 * would create a second template. The instructor returns to the form that schedules a class, if it was open
 * before, or to the list of templates.
 */
export const generateHandleAfterSave =
  ({ backTo, isRecurring, navigation }: Options) =>
  ({ id }: { id: number }): void => {
    const nextRoute =
      backTo === "CreateClassSchedule"
        ? getClassFormRoute({ isRecurring }, { classDetailId: id })
        : ({ routeName: "InstructorClasses" } as const);
    returnWithParams({ navigation, ...nextRoute });
  };
