import { View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useTheme } from "../../../hooks/useTheme";
import { getThemeStyles } from "../../../utilities/theme";
import { Section } from "../section";
import { COUNT_TO_SHOW, stylesheets } from "./People.styles";

export type Person = {
  readonly id: number;
  readonly firstname?: string | null;
  readonly lastname?: string | null;
  readonly photo?: string | null;
};

export type PeopleProps = {
  /** Gives the handler that opens someone's page. */
  generateGoToPerson: (userId: number) => () => void;
  /** Leads to the whole list. */
  link: string;
  onPressLink: () => void;
  people: readonly Person[];
  /** How many people there are, also those who don't fit into the row. */
  total: number;
};

export const People = ({ generateGoToPerson, link, onPressLink, people, total }: PeopleProps) => {
  const theme = useTheme();
  return (
    <Section style={stylesheets.main.section}>
      <View style={stylesheets.main.row}>
        {people.slice(0, COUNT_TO_SHOW).map((person) => (
          <View key={person.id} style={stylesheets.main.person}>
            <ContactImage onPress={generateGoToPerson(person.id)} user={person} />
            <Text numberOfLines={1} style={stylesheets.main.name}>
              {person.firstname}
            </Text>
          </View>
        ))}
        {total > COUNT_TO_SHOW && (
          <View style={getThemeStyles({ styleKeys: "bubble", stylesheets, theme })}>
            <Text style={stylesheets.main.bubbleText}>{`+${total - COUNT_TO_SHOW}`}</Text>
          </View>
        )}
      </View>
      <Touchable accessibilityRole="link" onPress={onPressLink} style={stylesheets.main.link}>
        <Text style={getThemeStyles({ styleKeys: "linkText", stylesheets, theme })}>{link}</Text>
      </Touchable>
    </Section>
  );
};
