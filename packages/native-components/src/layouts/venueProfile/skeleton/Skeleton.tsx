import { ScrollView, View } from "react-native";
import { LoadingBox } from "../../../components/loadingBox";
import { TextSection } from "../../../components/textSection";
import { useThemeStyles } from "../../../hooks/useTheme";
import { Header } from "../header/Header";
import { Section } from "../section";
import { stylesheets as pageStylesheets } from "../VenueProfile.styles";
import { styles } from "./Skeleton.styles";

const TEXTS = ["description", "instructions", "advice"];

/** Stands in place of the page until the venue is known, in its shape. */
export const Skeleton = () => {
  const themed = useThemeStyles(pageStylesheets);
  return (
    <ScrollView
      aria-busy
      aria-label="Loading"
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={themed("page")}
    >
      <View style={pageStylesheets.main.column}>
        <LoadingBox style={styles.photo} />
        <Header />
        <View style={styles.keyInfo}>
          <LoadingBox style={styles.name} />
          <View style={styles.row}>
            <LoadingBox style={[styles.line, { width: 76 }]} />
            <LoadingBox style={[styles.line, { width: 122 }]} />
          </View>
          <LoadingBox style={[styles.line, { width: 96 }]} />
          <LoadingBox style={[styles.line, { width: 136 }]} />
          <LoadingBox style={styles.visits} />
        </View>
        {TEXTS.map((text) => (
          <Section key={text}>
            <TextSection isLoading />
          </Section>
        ))}
      </View>
    </ScrollView>
  );
};
