import { ScrollView, View } from "react-native";
import type { RetainedData } from "../../../../hooks/useRetainedData";
import { AsyncContent } from "../../../asyncContent";
import { Text } from "../../../text";
import { stylesheets as sectionStylesheets } from "../Landing.styles";
import { SectionTitle } from "../Section";
import { stylesheets } from "./Mood.styles";
import { MoodTile } from "./MoodTile";

type NamedMood = { readonly id: number; readonly name: string | null };

type MoodProps = {
  gymName?: string | null;
  moods: RetainedData<readonly (NamedMood & { readonly emoji: string | null })[]>;
  /** Called with the id of the pressed mood, even if that mood is already selected. */
  onSelect: (moodId: number) => void;
  selectedMood?: NamedMood | null;
};

const { main } = stylesheets;

export const Mood = ({
  gymName,
  moods: { retained, hasFailed, isLoading },
  onSelect,
  selectedMood,
}: MoodProps) => (
  <>
    <SectionTitle title="HOW ARE YOU FEELING?" />
    <View style={sectionStylesheets.main.sectionContent}>
      <Text style={main.gymName}>{gymName}</Text>
    </View>
    <AsyncContent
      hasFailed={hasFailed}
      isLoading={isLoading}
      isSmall
      placeholder={<View style={main.loadingTiles} />}
    >
      <ScrollView
        contentContainerStyle={main.tiles}
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
      >
        {retained?.map(({ emoji, id, name }) => (
          <MoodTile
            emoji={emoji}
            isSelected={id === selectedMood?.id}
            key={id}
            name={name}
            onPress={() => onSelect(id)}
          />
        ))}
      </ScrollView>
    </AsyncContent>
    {selectedMood && (
      <View style={sectionStylesheets.main.sectionContent}>
        <Text style={main.feeling}>{`You are feeling ${selectedMood.name}`}</Text>
      </View>
    )}
  </>
);
