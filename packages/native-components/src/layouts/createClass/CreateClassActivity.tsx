import { ActivityPicker } from "../../components/activityPicker";
import type { ScreenProps } from "../../routes";
import { generateBack, generateReturnWithParams } from "../../utilities/navigation";
import { getTemplateFormRoute } from "../classTemplateForm";

/** The activity of a template, for the form that makes one or, with the template's id, the one that changes it. */
export const CreateClassActivity = ({ navigation, route }: ScreenProps<"CreateClassActivity">) => {
  const pickerParams = route.params ?? {};
  const formRoute = getTemplateFormRoute(pickerParams);
  return (
    <ActivityPicker
      onBack={generateBack({
        backupParams: formRoute.params,
        backupRouteName: formRoute.routeName,
        navigation,
      })}
      onSelect={(activityId) =>
        generateReturnWithParams({ navigation, ...getTemplateFormRoute(pickerParams, { activityId }) })()
      }
    />
  );
};
