import { use } from "react";
import { NotFound } from "../../components/notFound";
import { AlertContext } from "../../context/alert";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useErrorAlert } from "../../hooks/useErrorAlert";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { getNoRefundHours } from "../../utilities/prices";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { ClassSettings } from "./ClassSettings";
import { type Member, updateClassSettingsMutation, userQuery } from "./ClassSettings.operations";
import { validateNoRefundHours } from "./ClassSettings.utils";

const empty: { hours: number | null } = { hours: null };

/**
 * Lets instructors set until when members can cancel a booking and get a refund, in hours before the class.
 */
export const ClassSettingsDataLayer = ({ navigation }: ScreenProps<"ClassSettings">) => {
  const { onOpen: openAlert } = use(AlertContext);
  const showError = useErrorAlert();
  const { data, error, loading, refetch } = useMemberQuery(userQuery);
  const { retained, ...state } = useRetainedData(data?.user?.instructor?.classSettings, { loading });
  const [updateClassSettings] = useSendMutation(updateClassSettingsMutation);
  const { change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "InstructorSettings",
    empty,
    navigation,
    send: (_, noRefundWindowHours: number) =>
      sendAndVerify({
        isApplied: ({ instructor }: Member) =>
          instructor?.classSettings?.noRefundWindowHours === noRefundWindowHours,
        refetch,
        send: () => updateClassSettings({ input: { noRefundWindowHours } }),
      }),
    stored: retained && { hours: getNoRefundHours({ classSettings: retained }) },
    showError: (saveError) => showError(saveError, "Oops!", "Something went wrong"),
  });
  const { hours } = values;
  const onSave = () => {
    const messageText = validateNoRefundHours(hours);
    if (messageText) openAlert({ isOpen: true, messageText, titleText: "Oops!" });
    else if (hours !== null) save(hours);
  };
  // The query succeeded but returned no settings, so the member isn't an instructor.
  if (state.hasFailed && !error) return <NotFound />;
  return (
    <ClassSettings
      {...state}
      canSave={retained != null && !isSaving}
      hours={hours}
      onBack={goBack}
      onChange={(newHours) => change({ hours: newHours })}
      onSave={onSave}
    />
  );
};
