import { ActivityPicker } from "../../components/activityPicker";
import type { ScreenProps } from "../../routes";
import { generateBack, returnWithParams } from "../../utilities/navigation";
import { getTemplateFormRoute } from "../classTemplateForm";

/**
 * Lets the instructor choose the activity of a class template, and returns the choice to the template form.
 */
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
        returnWithParams({ navigation, ...getTemplateFormRoute(pickerParams, { activityId }) })
      }
    />
  );
};
