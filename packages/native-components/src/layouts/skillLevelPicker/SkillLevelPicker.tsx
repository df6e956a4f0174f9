import { ScrollView, View } from "react-native";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";
import { SKILL_LEVELS, type SkillLevel } from "../../utilities/skillLevels";

type SkillLevelPickerProps = {
  /** Replaces going back to the screen before. */
  onBack?: () => void;
  /** The picker stays open until its caller leaves it. */
  onSelect?: (skillLevel: SkillLevel) => void;
  /** The current one. None means all levels. */
  skillLevel?: string | null;
};

const TITLE = "Skill Level";

/** Fills a screen with the levels that a class can have, to choose one. */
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
