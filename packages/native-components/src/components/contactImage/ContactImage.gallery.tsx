/*
 * Samples of the contact image in its sizes, inside a ring, and with a photo, a single name or no
 * person.
 */
import { View } from "react-native";
import { ContactImage } from ".";
import { DIAMETERS } from "./ContactImage.styles";

const row = { alignItems: "center", flexDirection: "row", flexWrap: "wrap", gap: 8 } as const;
/**
 * `Object.keys` returns plain strings, so the cast restores the size names. A size added to
 * `DIAMETERS` appears here by itself.
 */
const SIZES = Object.keys(DIAMETERS) as (keyof typeof DIAMETERS)[];
const PHOTO =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 2 2'%3E%3Cpath fill='%237A9A6B' d='M0 0h2v2H0z'/%3E%3Ccircle cx='1' cy='1' r='.5' fill='%23fff'/%3E%3C/svg%3E";

/**
 * The ring's radius is half of the diameter plus both borders: (140 + 2 × 4) / 2 = 74.
 */
export const states = {
  sizes: (
    <View style={row}>
      {SIZES.map((size) => (
        <ContactImage firstname="Anna" key={size} lastname="Lee" size={size} />
      ))}
    </View>
  ),
  "in a ring": (
    <ContactImage
      containerStyle={{ alignSelf: "flex-start", borderColor: "#048FC7", borderRadius: 74, borderWidth: 4 }}
      firstname="Anna"
      lastname="Lee"
      size="gigantic"
    />
  ),
  "a photo, one name, nobody": (
    <View style={row}>
      <ContactImage onPress={() => {}} user={{ firstname: "Anna", lastname: "Lee", photo: PHOTO }} />
      <ContactImage firstname="Ben" />
      <ContactImage />
    </View>
  ),
};
