import type { ScreenProps } from "../../routes";
import { generateReturnWithParams } from "../../utilities/navigation";
import { getClassFormRoute } from "../classForm";

type Options = {
  backTo?: string | null;
  /** Whether the class that is being scheduled is a weekly series. */
  isRecurring?: boolean | null;
  navigation: Pick<ScreenProps<"CreateClass">["navigation"], "dispatch" | "getState">;
};

/**
 * Creates a handler that leaves this form after the template was created. If the instructor came from the form that schedules a
 * class, the handler returns there with the new template. Otherwise, it opens the list of templates. This form must not stay
 * open, because saving it again would create the same template a second time.
 */
export const generateHandleAfterSave =
  ({ backTo, isRecurring, navigation }: Options) =>
  ({ id }: { id: number }): void => {
    const nextRoute =
      backTo === "CreateClassSchedule"
        ? getClassFormRoute({ isRecurring }, { classDetailId: id })
        : ({ routeName: "InstructorClasses" } as const);
    generateReturnWithParams({ navigation, ...nextRoute })();
  };
