/*
 * Shows a class as a photo beside its name, price, instructor, start time and place. Details
 * without a value are left out, so an incomplete class still gives a tidy row.
 */
import { getFullname } from "@quorvale/core";
import dayjs from "dayjs";
import { Image, View } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { getCityDistanceText } from "../../../utilities/places";
import { formatDropInPrice } from "../../../utilities/prices";
import { addImageParams } from "../../../utilities/urls";
import { Text } from "../../text";
import type { ClassBookingInfoClass } from "./ClassBookingInfo.fragments";
import { stylesheets } from "./ClassBookingInfo.styles";

/**
 * Three times the 72 points of the photo's style, so that it stays sharp on screens with three
 * pixels per point.
 */
const PHOTO_SIZE = { h: 216, w: 216 };

export const ClassBookingInfo = (bookedClass: Omit<ClassBookingInfoClass, "id">) => {
  const themed = useThemeStyles(stylesheets);
  const { googlePlace, image, instructor2, name, startTime } = bookedClass;
  const photo = addImageParams(image?.url, PHOTO_SIZE);
  // `startTime` is in Unix seconds. If it is missing, the entry is `false` and renders nothing.
  // Each text is also its React key, so no two entries may be equal.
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
