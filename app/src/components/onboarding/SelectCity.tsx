/*
 * Searches for cities while the user types, and returns the id of the selected one through the
 * `setCity` parameter of the route. Each change of the text starts an effect that waits, asks
 * Google for predictions and puts them in the list. The effect's cleanup discards the search for
 * the previous text. The screen loads no details of the city, which is left to the receiver of the
 * id.
 */
import { colors } from "@quorvale/colors";
import { SystemBars } from "@quorvale/device";
import { Text } from "@quorvale/native-components/src/components/text";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { generateBack } from "@quorvale/native-components/src/utilities/navigation";
import { topPadding } from "@quorvale/native-components/src/utilities/safeArea";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WizardField, WizardStep } from "../wizard";
import { getGoogleAutocomplete, type Prediction } from "./googlePlaces";

/** The search starts this long after the last typed letter, in milliseconds. */
const SEARCH_DELAY_MS = 600;

const styles = StyleSheet.create({
  city: { paddingVertical: 10 },
  name: { color: colors.white[900], fontSize: 16, lineHeight: 20 },
  screen: { backgroundColor: "#EB3A70", flex: 1 },
  region: { color: "#E8E8E8", fontSize: 16, lineHeight: 20 },
});

/** Lets the user search for a city by its name, and passes the selected city to the previous screen. */
export const SelectCity = ({ navigation, route }: ScreenProps<"SelectCity">) => {
  const insets = useSafeAreaInsets();
  // Undefined until the user types, so that opening the screen starts no search.
  const [text, setText] = useState<string>();
  const [cities, setCities] = useState<readonly Prediction[]>([]);
  useEffect(() => {
    if (text === undefined) return;
    // Belongs to this run of the effect only. A slow response for "Bos" therefore can't replace
    // the cities already found for "Boston".
    let isWanted = true;
    const search = async () => {
      const predictions = await getGoogleAutocomplete(text, "(cities)");
      if (isWanted) setCities(predictions);
    };
    const timer = setTimeout(() => {
      // After a failure the previous cities stay in the list, and the next change of the text
      // searches again.
      search().catch((error: unknown) => console.warn(`The city search failed: ${error}`));
    }, SEARCH_DELAY_MS);
    // Runs before the next search and when the screen closes. Clearing the timer stops a search
    // that hasn't started, and the flag ignores the result of one that has.
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text]);
  const back = generateBack({ backupRouteName: "Explore", navigation });
  return (
    <View style={[styles.screen, { paddingTop: topPadding({ insets }) }]}>
      <SystemBars content="light" />
      <WizardStep back={back}>
        <WizardField autoFocus onChangeText={setText} placeholder="Search Cities" value={text ?? ""} />
        {cities.map(({ place_id, structured_formatting: { main_text, secondary_text } }) => (
          <Touchable
            key={place_id}
            onPress={() => {
              // The parameter is optional, so without it a tap only closes the screen.
              route.params?.setCity?.(place_id);
              back();
            }}
            style={styles.city}
          >
            <Text style={styles.name}>{main_text}</Text>
            <Text style={styles.region}>{secondary_text}</Text>
          </Touchable>
        ))}
      </WizardStep>
    </View>
  );
};
