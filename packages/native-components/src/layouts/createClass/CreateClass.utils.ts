import type { ScreenProps } from "../../routes";
import { generateHandBack } from "../../utilities/navigation";

type Options = {
  backTo?: string | null;
  navigation: Pick<ScreenProps<"CreateClass">["navigation"], "dispatch" | "getState">;
};

/**
 * Hands the new template to the form that schedules a class, or shows it in the list. Neither leaves this form open: it
 * would make the same template again.
 */
export const generateHandleAfterSave =
  ({ backTo, navigation }: Options) =>
  ({ id }: { id: number }): void => {
    const target =
      backTo === "CreateClassSchedule"
        ? ({ params: { classDetailId: id }, routeName: "CreateClassSchedule" } as const)
        : ({ routeName: "InstructorClasses" } as const);
    generateHandBack({ navigation, ...target })();
  };
