import type { ReactElement } from "react";
import { SectionList } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SectionHeader } from "../../components/sectionHeader";
import { withTheme } from "../../hooks/withTheme";
import { getContactSections } from "../../utilities/contacts";
import { bottomPadding } from "../../utilities/safeArea";
import type { Theme } from "../../utilities/theme";
import { stylesheets } from "./AddFriends.styles";

type Person = { readonly firstname: string | null; readonly lastname: string | null };

type LetteredPeopleProps<Entry> = {
  children: (person: Entry, isLast: boolean) => ReactElement;
  getKey: (person: Entry) => string;
  people: readonly Entry[];
  theme?: Theme;
};

const LetteredPeopleView = <Entry extends Person>({
  children: renderPerson,
  getKey,
  people,
  theme,
}: LetteredPeopleProps<Entry>) => (
  <SectionList
    contentContainerStyle={{ paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) }}
    // Contacts are looked up one by one: a large address book mustn't do it all at once.
    initialNumToRender={2}
    keyExtractor={getKey}
    renderItem={({ index, item, section }) => renderPerson(item, index === section.data.length - 1)}
    renderSectionHeader={({ section }) => (
      <SectionHeader section={section} style={stylesheets.main.sectionHeader} theme={theme} />
    )}
    sections={getContactSections(people)}
    style={stylesheets.main.list}
    windowSize={5}
  />
);

/** People below the first letters of their names. The cast keeps their type, which the wrapper forgets. */
export const LetteredPeople = withTheme(LetteredPeopleView) as <Entry extends Person>(
  props: Omit<LetteredPeopleProps<Entry>, "theme">,
) => ReactElement;
