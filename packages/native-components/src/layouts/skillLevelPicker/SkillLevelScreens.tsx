import type { RouteParams, ScreenProps } from "../../routes";
import { generateBack, generateReturnWithParams } from "../../utilities/navigation";
import { getClassFormRoute } from "../classForm";
import { getTemplateFormRoute } from "../classTemplateForm";
import { SkillLevelPicker } from "./SkillLevelPicker";

/** The level of a template, for the form that makes one or, with the template's id, the one that changes it. */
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
        generateReturnWithParams({ navigation, ...getTemplateFormRoute(pickerParams, { skillLevel }) })()
      }
      skillLevel={currentLevel}
    />
  );
};

type ClassScheduleSkillLevelProps = ScreenProps<
  "CreateClassScheduleSkillLevel" | "UpdateClassScheduleSkillLevel"
>;

/** The level of a class, for the form that schedules one or the one that changes it. */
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
        generateReturnWithParams({ navigation, ...getClassFormRoute(params ?? {}, { skillLevel }) })()
      }
      skillLevel={params?.skillLevel}
    />
  );
};
