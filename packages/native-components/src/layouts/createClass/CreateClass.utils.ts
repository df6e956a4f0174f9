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
 * Returns a handler that passes the new template to the form that schedules a class, or opens the list of templates. Both close
 * this form, because saving it again would create the same template a second time.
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
