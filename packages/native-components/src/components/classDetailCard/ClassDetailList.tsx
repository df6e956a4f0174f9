import { FlatList, type FlatListProps, StyleSheet, View } from "react-native";
import type { RetainedData } from "../../hooks/useRetainedData";
import { useTheme } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { getThemeColor } from "../../utilities/theme";
import { AsyncContent } from "../asyncContent";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";
import type { ClassDetailCardClass } from "./ClassDetailCard.fragments";
import { ClassDetailCardDataLayer } from "./ClassDetailCardDataLayer";

type ClassDetailListProps = Pick<FlatListProps<unknown>, "contentContainerStyle"> & {
  classes: RetainedData<readonly ClassDetailCardClass[]>;
  /** Opens the form for a new class template. Called by a button that is only shown in an empty list. */
  onCreate: () => void;
  onSelect: (id: number) => void;
  shouldShowDelete?: boolean;
};

const styles = StyleSheet.create({ separator: { height: 1, marginHorizontal: SCREEN_PADDING } });

/** The list of the instructor's class templates. */
export const ClassDetailList = ({
  classes: { retained = [], hasFailed, isLoading },
  contentContainerStyle,
  onCreate,
  onSelect,
  shouldShowDelete,
}: ClassDetailListProps) => {
  const theme = useTheme();
  // The API also returns deleted templates.
  const classes = retained.filter(({ isActive }) => isActive);
  return (
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      {classes.length ? (
        <FlatList
          contentContainerStyle={contentContainerStyle}
          data={classes}
          ItemSeparatorComponent={() => (
            <View style={[styles.separator, { backgroundColor: getThemeColor({ key: "border", theme }) }]} />
          )}
          renderItem={({ item }) => (
            <ClassDetailCardDataLayer {...item} onSelect={onSelect} shouldShowDelete={shouldShowDelete} />
          )}
        />
      ) : (
        <InfoScreen
          button={
            <Button color="blue" onPress={onCreate} size="large">
              Create a Class
            </Button>
          }
          description="Create a class to begin adding to your schedule."
          title="No classes here...yet"
        />
      )}
    </AsyncContent>
  );
};
