import { convertPhoneNumberToHuman } from "@quorvale/core/src/phoneNumbers";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { CheckMark } from "../../../components/checkMark";
import { ContactImage } from "../../../components/contactImage";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { SCREEN_PADDING } from "../../../utilities/platform";

const styles = StyleSheet.create({
  name: { fontSize: 14 },
  phoneNumber: { fontSize: 11, marginTop: 4, opacity: 0.6 },
  row: { alignItems: "center", flexDirection: "row", height: 65, paddingHorizontal: SCREEN_PADDING },
  texts: { flex: 1, marginHorizontal: 12 },
});

type ContactProps = {
  isSelected: boolean;
  name: string;
  onPress: () => void;
  user: ComponentProps<typeof ContactImage>["user"];
  phoneNumber: string;
};

export const Contact = ({ isSelected, name, onPress, user, phoneNumber }: ContactProps) => (
  <Touchable
    accessibilityRole="checkbox"
    activeOpacity={1}
    aria-checked={isSelected}
    onPress={onPress}
    style={styles.row}
  >
    <ContactImage size="medium" user={user} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.phoneNumber}>
        {convertPhoneNumberToHuman(phoneNumber)}
      </Text>
    </View>
    <CheckMark isChecked={isSelected} />
  </Touchable>
);
