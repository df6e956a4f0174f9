import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { assets } from "../../../assets";
import { GymLocation } from "../../../components/gymLocation";
import { Picture } from "../../../components/picture";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useThemeStyles } from "../../../hooks/useTheme";
import { generateOpenPhoneApp } from "../../../utilities/device";
import { Section } from "../section";
import type { LocationGym } from "./Location.fragments";
import { stylesheets } from "./Location.styles";

/** Where the venue is and how to reach it. */
export const Location = ({ id, phoneNumber }: LocationGym) => {
  const themed = useThemeStyles(stylesheets);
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
