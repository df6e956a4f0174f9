/*
 * Lists the classes that the signed-in instructor has recently taught. `useRecentClassesInput`
 * builds the query input, `useCachedData` separates the feed from the query state, and
 * `AsyncContent` receives that state around the list.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { FlatList } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ClassInstanceCard } from "../../components/classInstanceCard";
import { ScreenFrame } from "../../components/screenFrame";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useCachedData } from "../../hooks/useCachedData";
import { useThemeStyles } from "../../hooks/useTheme";
import type { ScreenProps } from "../../routes";
import { isClassOver } from "../../utilities/times";
import { recentClassesQuery } from "./InstructorRecentClasses.operations";
import { stylesheets } from "./InstructorRecentClasses.styles";
import { useRecentClassesInput } from "./useRecentClassesInput";

/** The signed-in instructor's classes of the last 30 days. */
export const InstructorRecentClasses = ({ navigation }: ScreenProps<"InstructorRecentClasses">) => {
  const themed = useThemeStyles(stylesheets);
  const input = useRecentClassesInput();
  // The input is null for guests, so no query is sent for them.
  const result = useQuery(recentClassesQuery, input ? { variables: { input } } : skipToken);
  const { retained: feed, ...state } = useCachedData(result, ({ classesFeed }) => classesFeed);
  // The time range of the input ends 30 minutes after the reference time, so it can include
  // classes that are still going on or about to start. The filter keeps only those that are over.
  // `FlatList` falls back to the `id` of each item as its key, so the query has to keep asking for
  // it.
  return (
    <ScreenFrame backupRouteName="InstructorDashboard" title="Recent Classes">
      <AsyncContent {...state}>
        <FlatList
          contentContainerStyle={useBottomInsetStyle()}
          data={feed?.classes?.filter((classInstance) => isClassOver(classInstance))}
          renderItem={({ item }) => (
            <ClassInstanceCard {...item} navigation={navigation} style={themed("card")} />
          )}
        />
      </AsyncContent>
    </ScreenFrame>
  );
};
