import { View } from "react-native";
import { LoadingBox } from "../../../components/loadingBox";
import { Section } from "../Section";
import { MAX_SHOWN_PEOPLE, stylesheets } from "./People.styles";

const { link, loadingCircle, loadingLink, person, row, section } = stylesheets.main;

/** A placeholder for `total` people while they load. */
export const PeoplePlaceholder = ({ total }: { total: number }) => (
  <Section style={section}>
    <View style={row}>
      {Array.from({ length: Math.min(total, MAX_SHOWN_PEOPLE) }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the circles are all the same.
        <View key={index} style={person}>
          <LoadingBox style={loadingCircle} />
        </View>
      ))}
    </View>
    <View style={link}>
      <LoadingBox style={loadingLink} />
    </View>
  </Section>
);
