import dayjs from "dayjs";
import { FlatList } from "react-native";
import { Button } from "../../components/button";
import { Icon } from "../../components/icon";
import { IconButton } from "../../components/iconButton";
import { InfoScreen } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import type { ScreenProps } from "../../routes";
import { generateReturnWithParams, goForward, registerLink } from "../../utilities/navigation";
import { dayToString, formatRepeatRule, getClassFormRoute } from "../classForm";
import { stylesheets } from "./RepeatRules.styles";

/**
 * Lists the weekdays and times at which a class repeats. Only the back button in the header returns changes
 * to the class form.
 */
export const CreateClassScheduleRecurring = ({
  navigation,
  route,
}: ScreenProps<"CreateClassScheduleRecurring">) => {
  const themed = useThemeStyles(stylesheets);
  const repeatRules = route.params?.repeatRules ?? [];
  registerLink("CreateClassScheduleRecurringNew");
  const openRuleForm = (params: ScreenProps<"CreateClassScheduleRecurringNew">["route"]["params"]) =>
    goForward({
      navigation,
      params: { ...params, repeatRules },
      routeName: "CreateClassScheduleRecurringNew",
    });
  // A new rule starts with the weekday and time of the class.
  const onAdd = () => {
    const startTime = route.params?.startTime;
    const start = startTime == null ? dayjs() : dayjs.unix(startTime);
    openRuleForm({ day: dayToString({ dayIndex: start.day() }), time: start.format("HH:mm") });
  };
  return (
    <ScreenFrame
      onPressBack={generateReturnWithParams({
        navigation,
        ...getClassFormRoute({ isRecurring: true }, { repeatRules }),
      })}
      right={<IconButton aria-label="Add a day" icon="plus" onPress={onAdd} type="OUTLINED" />}
      title="Choose Days"
    >
      {repeatRules.length ? (
        <FlatList
          data={repeatRules}
          // The index is the key, because two rules can be equal.
          keyExtractor={(_, index) => String(index)}
          renderItem={({ index, item }) => (
            <Touchable hitSlop={5} onPress={() => openRuleForm({ ...item, index })} style={themed("row")}>
              <Text style={stylesheets.main.text}>{formatRepeatRule(item)}</Text>
              <Icon name="dots" />
            </Touchable>
          )}
        />
      ) : (
        <InfoScreen
          button={
            <Button color="blue" onPress={onAdd} size="large">
              Choose a Day
            </Button>
          }
          description="Choose a day to repeat on"
          title="It's empty in here..."
        />
      )}
    </ScreenFrame>
  );
};
