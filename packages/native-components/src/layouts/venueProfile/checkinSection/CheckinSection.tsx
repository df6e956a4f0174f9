/*
 * Renders a bar that either invites the member to check in or says that the venue is closed. The
 * closed variant has no button, so a check-in can't be started from it. Pressing the button just
 * calls openCheckin; the login and the check-in itself are up to the caller.
 */
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "../../../components/button";
import { Text } from "../../../components/text";
import { useThemeStyles } from "../../../hooks/useTheme";
import { bottomPadding } from "../../../utilities/safeArea";
import type { CheckinSectionGym } from "./CheckinSection.fragments";
import { stylesheets } from "./CheckinSection.styles";

/**
 * The ID is left out, since the bar doesn't use it.
 */
type CheckinSectionProps = Pick<CheckinSectionGym, "isOpen"> & { openCheckin: () => void };

const { closedText, details, texts } = stylesheets.main;

export const CheckinSection = ({ isOpen, openCheckin }: CheckinSectionProps) => {
  const themed = useThemeStyles(stylesheets);
  // Only an explicit false counts as closed. With null the button is still shown.
  const isClosed = isOpen === false;
  // The closed style is added to the base style and doesn't replace it, so the layout and the
  // border stay the same in both variants.
  return (
    <View
      style={themed(["bar", isClosed && "barClosed"], {
        paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }),
      })}
    >
      {isClosed ? (
        <View style={texts}>
          <Text style={closedText}>Currently Closed</Text>
          <Text style={[closedText, details]}>
            Due to COVID-19, this venue is currently unavailable to Quorvale members
          </Text>
        </View>
      ) : (
        <>
          <View style={texts}>
            <Text>Already here?</Text>
            <Text style={details}>Check in to record an activity</Text>
          </View>
          <Button color="pink" onPress={openCheckin} size="small">
            Check In
          </Button>
        </>
      )}
    </View>
  );
};
