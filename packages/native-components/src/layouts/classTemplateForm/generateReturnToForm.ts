import type { RouteParams } from "../../routes";
import { generateHandBack, type Navigation } from "../../utilities/navigation";

type Options = { classDetailId?: number | null; navigation: Navigation };

/**
 * Hands what was picked to the form that makes a template or, with its id, to the one that changes it. After a reload that
 * form isn't open, and has to be told which template it is about.
 */
export const generateReturnToForm =
  ({ classDetailId: id, navigation }: Options) =>
  (params: Pick<NonNullable<RouteParams["CreateClass"]>, "activityId" | "skillLevel">): void => {
    const move =
      id == null
        ? generateHandBack({ navigation, params, routeName: "CreateClass" })
        : generateHandBack({ navigation, params: { ...params, id }, routeName: "UpdateClass" });
    move();
  };
