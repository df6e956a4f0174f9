import { ScrollView, View } from "react-native";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";
import { SKILL_LEVELS, type SkillLevel } from "../../utilities/skillLevels";

type SkillLevelPickerProps = {
  /** Replaces the default action of the back button. */
  onBack?: () => void;
  /** Called with the chosen level. This function also has to close the picker. */
  onSelect?: (skillLevel: SkillLevel) => void;
  /** The id of the current skill level. Defaults to "ALL_LEVELS". */
  skillLevel?: string | null;
};

const TITLE = "Skill Level";

/** A screen for choosing the skill level of a class. */
export const SkillLevelPicker = ({ onBack, onSelect, skillLevel }: SkillLevelPickerProps) => (
  <ScreenFrame backupRouteName="Explore" onPressBack={onBack} title={TITLE}>
    <ScrollView>
      <View aria-label={TITLE} role="radiogroup">
        {SKILL_LEVELS.map(({ description, id, title }) => (
          <RadioRow
            description={description}
            isSelected={id === (skillLevel ?? "ALL_LEVELS")}
            key={id}
            label={title}
            onPress={() => onSelect?.(id)}
          />
        ))}
      </View>
    </ScrollView>
  </ScreenFrame>
);
