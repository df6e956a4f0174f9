/*
 * Shows the first few upcoming live streams as a column of cards, with a link to the full schedule
 * below them. While the query loads, it draws its own rail of placeholders. After that,
 * `AsyncRail` receives the remaining query state and decides what to show.
 */
import { useNavigation } from "@react-navigation/native";
import { Fragment } from "react";
import { View } from "react-native";
import { ClassCard, type ClassCardClass } from "../../../components/classCard";
import { LoadingBox } from "../../../components/loadingBox";
import { AsyncRail, Rail } from "../../../components/rail";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useThemeStyles } from "../../../hooks/useTheme";
import { stylesheets } from "./Classes.styles";
import { type ClassRailData, MAX_HAPPENING_SOON } from "./Classes.utils";

type HappeningSoonProps = ClassRailData<ClassCardClass> & {
  firstname?: string;
  goToSchedule: () => void;
};

/**
 * These styles are the same in every theme, so they can be read once here. The divider depends on
 * the theme and has to come from `themed` during rendering.
 */
const { card, link, linkText, placeholder } = stylesheets.main;

/** The instructor's next live streams. */
export const HappeningSoon = ({ feed, firstname, goToSchedule, ...state }: HappeningSoonProps) => {
  const themed = useThemeStyles(stylesheets);
  const navigation = useNavigation();
  const divider = <View style={themed("divider")} />;
  const scheduleLink = (
    <Touchable accessibilityRole="link" hitSlop={12} onPress={goToSchedule} style={link}>
      <Text style={linkText}>View Full Schedule</Text>
    </Touchable>
  );
  // Loading is handled here and not left to `AsyncRail`, so that the schedule link can already be
  // used while the placeholders are visible.
  if (state.isLoading) {
    return (
      <Rail title="Happening Soon">
        <LoadingBox style={placeholder} />
        {divider}
        <LoadingBox style={placeholder} />
        {scheduleLink}
      </Rail>
    );
  }
  // `feed` may contain more classes than requested, because a refetch adds new classes to the cached list.
  const classes = feed?.classes?.slice(0, MAX_HAPPENING_SOON) ?? [];
  // A divider goes before each card but the first, so three classes get two dividers. A missing or
  // empty `firstname` leads to the title without a name.
  return (
    <AsyncRail
      {...state}
      height={ClassCard.HEIGHT}
      isEmpty={!classes.length}
      title={firstname ? `${firstname}'s upcoming classes` : "Upcoming classes"}
    >
      {classes.map((item, index) => (
        <Fragment key={item.id}>
          {index > 0 && divider}
          <ClassCard {...item} containerStyle={card} navigation={navigation} />
        </Fragment>
      ))}
      {scheduleLink}
    </AsyncRail>
  );
};
