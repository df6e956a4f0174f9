import { colors } from "@quorvale/colors";
import { SectionList, Switch, View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ListItem } from "../../components/listItem";
import { ScreenFrame } from "../../components/screenFrame";
import { SectionHeader } from "../../components/sectionHeader";
import { Separator } from "../../components/separator";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { generateKeyExtractor } from "../../graphql";
import { getSwitchColors, styles } from "./DirectMessageSettings.styles";
import { getSettingSections, type SettingName, type Settings } from "./DirectMessageSettings.utils";

type DirectMessageSettingsProps = {
  bottomPadding: number;
  hasFailed: boolean;
  isAdvancedOpen: boolean;
  isLoading: boolean;
  isSaving: boolean;
  onBack: () => void;
  onChange: (name: SettingName) => void;
  onSave: () => void;
  onToggleAdvanced: () => void;
  /** Undefined until the stored settings are loaded. */
  settings?: Settings;
};

const ADVANCED_LABEL = "Show Advanced Options";

const keyExtractor = generateKeyExtractor({ key: "title" });

/** Lets instructors choose who can message them. */
export const DirectMessageSettings = ({
  bottomPadding,
  hasFailed,
  isAdvancedOpen,
  isLoading,
  isSaving,
  onBack,
  onChange,
  onSave,
  onToggleAdvanced,
  settings,
}: DirectMessageSettingsProps) => (
  <ScreenFrame
    onPressBack={onBack}
    right={
      <TextButton color="BLUE" isDisabled={!settings || isSaving} onPress={onSave}>
        Save
      </TextButton>
    }
    title="Direct Message Settings"
  >
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      <SectionList
        ItemSeparatorComponent={Separator}
        keyExtractor={keyExtractor}
        renderItem={({ item: { name, text, title } }) => {
          const isChecked = settings?.[name] ?? false;
          return (
            <ListItem
              allowOverflow
              hasSecondaryText
              isChecked={isChecked}
              onPress={() => onChange(name)}
              primaryText={title}
              rightIcon={isChecked ? "check" : null}
              rightIconProps={{ color: colors.blue[900] }}
              secondaryText={text}
            />
          );
        }}
        renderSectionHeader={({ section }) => <SectionHeader section={section} />}
        sections={getSettingSections(isAdvancedOpen)}
        style={styles.list}
      />
    </AsyncContent>
    <View style={[styles.advanced, { paddingBottom: bottomPadding }]}>
      <Switch
        {...getSwitchColors(isAdvancedOpen)}
        // Phones ignore the `aria-label` of a switch.
        accessibilityLabel={ADVANCED_LABEL}
        onValueChange={onToggleAdvanced}
        value={isAdvancedOpen}
      />
      <Text size="body2">{ADVANCED_LABEL}</Text>
    </View>
  </ScreenFrame>
);
