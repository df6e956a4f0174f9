/*
 * Shows a row of people, cut to what fits, with a circle counting the rest and a link to the full
 * list below. The caller supplies the people, the total and the handlers, so the component loads
 * nothing itself.
 */
import { View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useThemeStyles } from "../../../hooks/useTheme";
import { Section } from "../Section";
import { MAX_SHOWN_PEOPLE, stylesheets } from "./People.styles";

export type Person = {
  readonly id: number;
  readonly firstname?: string | null;
  readonly lastname?: string | null;
  readonly photo?: string | null;
};

export type PeopleProps = {
  /** Returns a handler that opens a person's profile. */
  generateGoToPerson: (userId: number) => () => void;
  /** Text of the link to the full list. */
  linkText: string;
  onPressLink: () => void;
  /**
   * Shown in this order. If `total` exceeds `MAX_SHOWN_PEOPLE`, the list must hold at least that
   * many, or the circle's count will be too low.
   */
  people: readonly Person[];
  /** Number of people, including those who don't fit into the row. */
  total: number;
};

export const People = ({ generateGoToPerson, linkText, onPressLink, people, total }: PeopleProps) => {
  // Only styles with theme colors go through `themed`. The others are read from `stylesheets.main`
  // directly.
  const themed = useThemeStyles(stylesheets);
  // The circle counts from `total`, not from the length of `people`, so a partial list is enough.
  // If 5 fit and `total` is 20, it shows "+15"; if `total` is 5, there is no circle.
  return (
    <Section style={stylesheets.main.section}>
      <View style={stylesheets.main.row}>
        {people.slice(0, MAX_SHOWN_PEOPLE).map((person) => (
          <View key={person.id} style={stylesheets.main.person}>
            <ContactImage onPress={generateGoToPerson(person.id)} user={person} />
            <Text numberOfLines={1} style={stylesheets.main.name}>
              {person.firstname}
            </Text>
          </View>
        ))}
        {total > MAX_SHOWN_PEOPLE && (
          <View style={themed("bubble")}>
            <Text style={stylesheets.main.bubbleText}>{`+${total - MAX_SHOWN_PEOPLE}`}</Text>
          </View>
        )}
      </View>
      <Touchable accessibilityRole="link" onPress={onPressLink} style={stylesheets.main.link}>
        <Text style={themed("linkText")}>{linkText}</Text>
      </Touchable>
    </Section>
  );
};
