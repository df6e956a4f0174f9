import { colors } from "@quorvale/colors";
import dayjs from "dayjs";
import { ScrollView, View } from "react-native";
import { assets } from "../../../assets";
import { useBottomInsetStyle } from "../../../hooks/useBottomInsetStyle";
import { useTheme } from "../../../hooks/useTheme";
import { getRemainingVisitsText } from "../../../utilities/places";
import { THEMES } from "../../../utilities/theme";
import { Button } from "../../button";
import { LoadError } from "../../loadError";
import { LoadingIndicator } from "../../loadingIndicator";
import { Picture } from "../../picture";
import { Text } from "../../text";
import { type ClassChoice, DROP_IN, MEMBER_ALONE, type Party, type StepProps } from "../Checkin.types";
import { StepFrame } from "../StepFrame";
import { ClassOption } from "./ClassOption";
import type { OfferedClass, SelectedGym } from "./SelectClass.operations";
import { stylesheets } from "./SelectClass.styles";

export type SelectClassStepProps = StepProps & {
  checkinIsLoading: boolean;
  onCheckin: (party: Party) => void;
  selectClass: (choice: ClassChoice) => void;
  selectedClassId: ClassChoice | null;
};

type SelectClassProps = SelectClassStepProps & {
  classes: readonly OfferedClass[];
  gym: SelectedGym | undefined;
  hasDependents: boolean;
  /** Whether some of the step's data couldn't be loaded. */
  hasFailed: boolean;
  /**
   * Whether the member's plan includes visits to venues. If not, the number of remaining visits is hidden. "0
   * visits remaining" would be misleading, because these members check in with a buddy pass or for free.
   */
  hasPlanVisits: boolean;
  isLoading: boolean;
};

const { buttons, changeLocation, loadError, icon, name, title, venue, visits } = stylesheets.main;

export const SelectClass = ({
  checkinIsLoading,
  classes,
  gym,
  hasDependents,
  hasFailed,
  hasPlanVisits,
  isLoading,
  onCheckin,
  onClose,
  selectClass,
  selectedClassId,
  setScreen,
}: SelectClassProps) => {
  const theme = useTheme();
  const bottomInsetStyle = useBottomInsetStyle();
  if (isLoading) {
    return (
      <StepFrame onClose={onClose}>
        <LoadingIndicator />
      </StepFrame>
    );
  }
  const visitsText =
    hasPlanVisits && getRemainingVisitsText(gym?.remainingVisits, "visits remaining this month");
  return (
    <StepFrame checkinIsLoading={checkinIsLoading} onClose={onClose}>
      <ScrollView>
        <View style={venue}>
          <View style={icon}>
            <Picture color={colors.white[900]} height={32} source={assets.checkin} width={32} />
          </View>
          {gym && (
            <Text role="heading" style={name}>
              {gym.name}
            </Text>
          )}
          {visitsText && <Text style={visits}>{visitsText}</Text>}
          <Button
            containerStyle={changeLocation}
            disabled={checkinIsLoading}
            onPress={() => setScreen("SELECT_VENUE")}
            size="small"
          >
            Change Location
          </Button>
        </View>
        <Text style={title}>CHOOSE A CHECK IN TYPE</Text>
        <View role="radiogroup">
          <ClassOption
            detail="You're not attending a class"
            isSelected={selectedClassId === DROP_IN}
            name="Drop In"
            onPress={() => selectClass(DROP_IN)}
          />
          {classes.map(({ id, name: className, startTime }) => (
            <ClassOption
              detail={startTime === null ? null : dayjs.unix(startTime).format("h:mma")}
              isSelected={selectedClassId === id}
              key={id}
              name={className}
              onPress={() => selectClass(id)}
            />
          ))}
        </View>
        {hasFailed && <LoadError isSmall style={loadError} />}
      </ScrollView>
      <View style={[buttons, bottomInsetStyle]}>
        {hasDependents && (
          <Button
            color={theme === THEMES.light ? "transparent" : "transparentWhite"}
            disabled={selectedClassId === null}
            onPress={() => setScreen("SELECT_DEPENDENTS")}
            size="large"
          >
            Group Check In
          </Button>
        )}
        <Button
          color="pink"
          disabled={selectedClassId === null || checkinIsLoading}
          onPress={() => onCheckin(MEMBER_ALONE)}
          size="large"
        >
          {hasDependents ? "Individual Check In" : "Check In"}
        </Button>
      </View>
    </StepFrame>
  );
};
