/*
 * Combines the venue's map with a row that calls the venue. The map component receives only the
 * id, so the fragment here asks for nothing about the address. The call row uses the phone number
 * three times: as its text, for the press handler, and to decide whether it can be pressed.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { assets } from "../../assets";
import { GymLocation } from "../../components/gymLocation";
import { Picture } from "../../components/picture";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { graphql, type ResultOf } from "../../graphql";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateOpenPhoneApp } from "../../utilities/device";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import { Section } from "./Section";

/**
 * A field that only the map needs doesn't belong here, since `GymLocation` is given nothing but
 * the id.
 */
const fragments = { gym: graphql(`fragment LocationSection on Gym2 { id phoneNumber }`) };

type LocationGym = ResultOf<typeof fragments.gym>;

/**
 * The line above the call row takes its color from the theme and its width from `main`, so both
 * entries are needed. The section has no title and therefore brings its own horizontal padding.
 */
const stylesheets = createStylesheets({
  template: { call: { borderTopColor: "border" } },
  main: {
    call: {
      borderTopWidth: 1,
      flexDirection: "row",
      justifyContent: "space-between",
      paddingVertical: 16,
    },
    callPicture: { marginRight: 11, marginTop: 5 },
    section: { gap: 16, paddingHorizontal: SCREEN_PADDING, paddingTop: 20 },
  },
});

/** The address of the venue on a map, and a button for calling the venue. */
const LocationView = ({ id, phoneNumber }: LocationGym) => {
  const themed = useThemeStyles(stylesheets);
  // Without a phone number the row stays visible but is disabled, with "Call" above an empty text.
  // The press handler is created in each render, so it belongs to the number on display.
  return (
    <Section style={stylesheets.main.section}>
      <GymLocation gymId={id} />
      <Touchable
        disabled={!phoneNumber}
        onPress={generateOpenPhoneApp({ phoneNumber })}
        style={themed("call")}
      >
        <View>
          <Text>Call</Text>
          <Text>{phoneNumber}</Text>
        </View>
        <Picture
          color={colors.green[600]}
          height={24}
          source={assets.call}
          style={stylesheets.main.callPicture}
          width={24}
        />
      </Touchable>
    </Section>
  );
};

export const Location = Object.assign(LocationView, { fragments });
