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
 * Hands the new template to the form that schedules a class, or shows it in the list. Neither leaves this form open: it
 * would make the same template again.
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
