import type { ReactElement } from "react";
import { SectionList } from "react-native";
import { NoResults } from "../../components/infoScreen";
import { SectionHeader } from "../../components/sectionHeader";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { getContactSections } from "../../utilities/contacts";
import { stylesheets } from "./AddFriends.styles";

type Person = { readonly firstname: string | null; readonly lastname: string | null };

type AlphabeticalPeopleListProps<Entry> = {
  children: (person: Entry, isLast: boolean) => ReactElement;
  /** Shown when `people` is empty. */
  emptyText?: string;
  getKey: (person: Entry) => string;
  people: readonly Entry[];
};

/** Lists people in sections by the first letter of their first name. */
export const AlphabeticalPeopleList = <Entry extends Person>({
  children: renderPerson,
  emptyText,
  getKey,
  people,
}: AlphabeticalPeopleListProps<Entry>) => (
  <SectionList
    contentContainerStyle={useBottomInsetStyle()}
    // Renders only a few rows at a time, because each row sends a request to look up the contact's account.
    initialNumToRender={2}
    keyExtractor={getKey}
    ListEmptyComponent={emptyText ? <NoResults description={emptyText} /> : undefined}
    renderItem={({ index, item, section }) => renderPerson(item, index === section.data.length - 1)}
    renderSectionHeader={({ section }) => (
      <SectionHeader section={section} style={stylesheets.main.sectionHeader} />
    )}
    sections={getContactSections(people)}
    style={stylesheets.main.list}
    windowSize={5}
  />
);
