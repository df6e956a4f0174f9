/*
 * Shows an instructor's active templates as cards, or an invitation to create one if none is
 * active. The answer is filtered first, and the filtered list decides between the two.
 * `FirstAnswer` wraps the result and gets the loading and failure flags. Each card comes with its
 * own data layer, which handles the deletion, so the list only passes on `onSelect` and
 * `shouldShowDelete`.
 */
import { FlatList, type FlatListProps, StyleSheet, View } from "react-native";
import { generateKeyExtractor } from "../../graphql";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import { useTheme } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { getThemeColor } from "../../utilities/theme";
import { Button } from "../button";
import { FirstAnswer } from "../firstAnswer";
import { InfoScreen } from "../infoScreen";
import type { ClassDetailCardClass } from "./ClassDetailCard.fragments";
import { ClassDetailCardDataLayer } from "./ClassDetailCardDataLayer";

type ClassDetailListProps = Pick<FlatListProps<unknown>, "contentContainerStyle"> & {
  /**
   * While `answer` is undefined, the component works with an empty array.
   */
  classes: LastAnswer<readonly ClassDetailCardClass[]>;
  /** Leads to the form for a new template, which an empty list offers. */
  onCreate: () => void;
  onSelect: (id: number) => void;
  shouldShowDelete?: boolean;
};

const styles = StyleSheet.create({ separator: { height: 1, marginHorizontal: SCREEN_PADDING } });

/** The instructor's templates. */
export const ClassDetailList = ({
  classes: { answer = [], hasFailed, isLoading },
  contentContainerStyle,
  onCreate,
  onSelect,
  shouldShowDelete,
}: ClassDetailListProps) => {
  const theme = useTheme();
  // The server keeps deleted templates.
  const classes = answer.filter(({ isActive }) => isActive);
  // With two templates that are both inactive, `classes.length` is 0 and the empty screen is
  // chosen. The same happens while there is no answer yet, so `FirstAnswer` needs both flags to
  // tell that case from an empty answer.
  return (
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      {classes.length ? (
        <FlatList
          contentContainerStyle={contentContainerStyle}
          data={classes}
          ItemSeparatorComponent={() => (
            <View style={[styles.separator, { backgroundColor: getThemeColor({ key: "border", theme }) }]} />
          )}
          keyExtractor={generateKeyExtractor()}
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
    </FirstAnswer>
  );
};
