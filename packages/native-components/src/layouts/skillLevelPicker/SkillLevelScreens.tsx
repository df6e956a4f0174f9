import type { RouteParams, ScreenProps } from "../../routes";
import { generateBack, returnWithParams } from "../../utilities/navigation";
import { getClassFormRoute } from "../classForm";
import { getTemplateFormRoute } from "../classTemplateForm";
import { SkillLevelPicker } from "./SkillLevelPicker";

/**
 * The skill level picker for class templates. It returns the choice to the form that creates or edits the
 * template.
 */
export const CreateClassSkillLevel = ({ navigation, route }: ScreenProps<"CreateClassSkillLevel">) => {
  const { skillLevel: currentLevel, ...pickerParams } = route.params ?? {};
  const formRoute = getTemplateFormRoute(pickerParams);
  return (
    <SkillLevelPicker
      onBack={generateBack({
        backupParams: formRoute.params,
        backupRouteName: formRoute.routeName,
        navigation,
      })}
      onSelect={(skillLevel) =>
        returnWithParams({ navigation, ...getTemplateFormRoute(pickerParams, { skillLevel }) })
      }
      skillLevel={currentLevel}
    />
  );
};

type ClassScheduleSkillLevelProps = ScreenProps<
  "CreateClassScheduleSkillLevel" | "UpdateClassScheduleSkillLevel"
>;

/**
 * The skill level picker for classes. It returns the choice to the form that schedules or edits the class.
 */
export const ClassScheduleSkillLevel = ({ navigation, route }: ClassScheduleSkillLevelProps) => {
  const params: RouteParams["CreateClassScheduleSkillLevel"] & RouteParams["UpdateClassScheduleSkillLevel"] =
    route.params;
  const formRoute = getClassFormRoute(params ?? {});
  return (
    <SkillLevelPicker
      onBack={generateBack({
        backupParams: formRoute.params,
        backupRouteName: formRoute.routeName,
        navigation,
      })}
      onSelect={(skillLevel) =>
        returnWithParams({ navigation, ...getClassFormRoute(params ?? {}, { skillLevel }) })
      }
      skillLevel={params?.skillLevel}
    />
  );
};
