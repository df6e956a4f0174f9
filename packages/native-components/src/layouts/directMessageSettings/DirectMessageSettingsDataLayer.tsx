import { useIsOpen } from "@quorvale/hooks";
import { use, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NotFound } from "../../components/notFound";
import { AlertContext } from "../../context/alert";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { goBack } from "../../utilities/navigation";
import { bottomPadding } from "../../utilities/safeArea";
import { DirectMessageSettings } from "./DirectMessageSettings";
import { updateSettingsMutation, userQuery } from "./DirectMessageSettings.operations";
import { getSettings, type SettingName, type Settings, toggleSetting } from "./DirectMessageSettings.utils";

export const DirectMessageSettingsDataLayer = ({ navigation }: ScreenProps<"DirectMessageSettings">) => {
  const { onOpen: openAlert } = use(AlertContext);
  const insets = useSafeAreaInsets();
  const [isAdvancedOpen, advanced] = useIsOpen(false);
  const [changed, setChanged] = useState<Settings | null>(null);
  const { data, error, loading } = useMemberQuery(userQuery);
  const { answer, hasFailed, isLoading } = useLastAnswer(data?.user?.instructor?.directMessageSettings, {
    loading,
  });
  const [update] = useSendMutation(updateSettingsMutation);
  // Until something is changed by hand, the newest answer counts.
  const settings = changed ?? (answer && getSettings(answer));

  const onChange = (name: SettingName) => {
    if (!settings) return;
    const next = toggleSetting(settings, name);
    if (next) return setChanged(next);
    openAlert({
      isOpen: true,
      messageText: "We cannot change this settings while Everyone has access to DM you",
      titleText: "Oops",
    });
  };
  const [onSave, isSaving] = useOnePress(async () => {
    if (!settings) return;
    const outcome = await update({ input: settings });
    if (outcome.error) tellFailure(outcome.error, "Your settings weren’t saved");
    // Whoever has left meanwhile stays where they are.
    else if (navigation.isFocused()) goBack({ backupRouteName: "InstructorSettings", navigation });
  });

  // Only instructors have any.
  if (hasFailed && !error) return <NotFound />;
  return (
    <DirectMessageSettings
      bottomPadding={bottomPadding({ insets })}
      hasFailed={hasFailed}
      isAdvancedOpen={isAdvancedOpen}
      isLoading={isLoading}
      isSaving={isSaving}
      navigation={navigation}
      onChange={onChange}
      onSave={onSave}
      onToggleAdvanced={advanced.toggle}
      settings={settings}
    />
  );
};
