import { useIsOpen } from "@quorvale/hooks";
import { equal } from "@wry/equality";
import { use } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NotFound } from "../../components/notFound";
import { AlertContext } from "../../context/alert";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { bottomPadding } from "../../utilities/safeArea";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { DirectMessageSettings } from "./DirectMessageSettings";
import { type Member, updateSettingsMutation, userQuery } from "./DirectMessageSettings.operations";
import {
  ALL_SETTINGS_OFF,
  normalizeSettings,
  type SettingName,
  toggleSetting,
} from "./DirectMessageSettings.utils";

export const DirectMessageSettingsDataLayer = ({ navigation }: ScreenProps<"DirectMessageSettings">) => {
  const { onOpen: openAlert } = use(AlertContext);
  const insets = useSafeAreaInsets();
  const [isAdvancedOpen, advancedOptions] = useIsOpen(false);
  const { data, error, loading, refetch } = useMemberQuery(userQuery);
  const { retained, hasFailed, isLoading } = useRetainedData(data?.user?.instructor?.directMessageSettings, {
    loading,
  });
  const [update] = useSendMutation(updateSettingsMutation);
  const { change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "InstructorSettings",
    empty: ALL_SETTINGS_OFF,
    navigation,
    send: (input) =>
      sendAndVerify({
        isApplied: ({ instructor }: Member) => {
          const stored = instructor?.directMessageSettings;
          return stored != null && equal(normalizeSettings(stored), input);
        },
        refetch,
        send: () => update({ input }),
      }),
    stored: retained && normalizeSettings(retained),
    showError: (saveError) => showErrorAlert(saveError, "Your settings weren’t saved"),
  });

  const onChange = (name: SettingName) => {
    const newSettings = toggleSetting(values, name);
    if (newSettings) return change(newSettings);
    openAlert({
      isOpen: true,
      messageText: "We cannot change this settings while Everyone has access to DM you",
      titleText: "Oops",
    });
  };

  // The query succeeded but returned no settings, so the member isn't an instructor.
  if (hasFailed && !error) return <NotFound />;
  return (
    <DirectMessageSettings
      bottomPadding={bottomPadding({ insets })}
      hasFailed={hasFailed}
      isAdvancedOpen={isAdvancedOpen}
      isLoading={isLoading}
      isSaving={isSaving}
      onBack={goBack}
      onChange={onChange}
      onSave={save}
      onToggleAdvanced={advancedOptions.toggle}
      settings={retained && values}
    />
  );
};
