import { getFullname } from "@quorvale/core";
import dayjs from "dayjs";
import { Image, View } from "react-native";
import { graphql, type ResultOf } from "../../graphql";
import { useThemeStyles } from "../../hooks/useTheme";
import { getCityDistanceText } from "../../utilities/places";
import { SCREEN_PADDING } from "../../utilities/platform";
import { formatDropInPrice } from "../../utilities/prices";
import { createStylesheets } from "../../utilities/theme";
import { addImageParams } from "../../utilities/urls";
import { Text } from "../text";

const fragments = {
  class: graphql(`
    fragment ClassBookingInfo on Class {
      id
      dropInProduct { id primaryPrice { id unitAmount } }
      googlePlace { id city state }
      image { id url }
      instructor2 { id user { id firstname lastname } }
      name
      startTime
    }
  `),
};

export type ClassBookingInfoClass = ResultOf<typeof fragments.class>;

const stylesheets = createStylesheets({
  template: {
    detail: { color: "text75" },
    photo: { backgroundColor: "text0" },
    row: { borderBottomColor: "border" },
  },
  main: {
    photo: { borderRadius: 6, height: 72, width: 72 },
    row: {
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 16,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 20,
    },
    texts: { flex: 1 },
  },
});

const PHOTO_SIZE = { h: 216, w: 216 };

const ClassBookingInfoView = (bookedClass: Omit<ClassBookingInfoClass, "id">) => {
  const themed = useThemeStyles(stylesheets);
  const { googlePlace, image, instructor2, name, startTime } = bookedClass;
  const photo = addImageParams(image?.url, PHOTO_SIZE);
  const details = [
    getFullname({ user: instructor2?.user }),
    startTime != null && dayjs.unix(startTime).format("dddd, MMM D [@] h:mm A"),
    getCityDistanceText(googlePlace),
  ];
  return (
    <View style={themed("row")}>
      <Image source={photo ? { uri: photo } : undefined} style={themed("photo")} />
      <View style={stylesheets.main.texts}>
        <Text>{name}</Text>
        <Text size="footnote">{formatDropInPrice(bookedClass)}</Text>
        {details.map(
          (detail) =>
            detail && (
              <Text key={detail} size="finePrint" style={themed("detail")}>
                {detail}
              </Text>
            ),
        )}
      </View>
    </View>
  );
};

/** Details of the class that a guest is booking. Both steps of the booking show them at the top. */
export const ClassBookingInfo = Object.assign(ClassBookingInfoView, { fragments });
