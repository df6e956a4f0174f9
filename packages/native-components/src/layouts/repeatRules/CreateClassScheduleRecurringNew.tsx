import { useIsOpen } from "@quorvale/hooks";
import { ScrollView, View } from "react-native";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import type { ScreenProps } from "../../routes";
import { generateReturnWithParams, generateSetParams, setParams } from "../../utilities/navigation";
import { EditTimeModal, formatWeekday, parseRuleTime, WEEKDAYS } from "../classForm";
import { stylesheets } from "./RepeatRules.styles";
import { addOrReplaceRule, parseRepeatRule } from "./RepeatRules.utils";

const { main } = stylesheets;

/** Lets the instructor choose a weekday and time at which a class repeats. */
export const CreateClassScheduleRecurringNew = ({
  navigation,
  route,
}: ScreenProps<"CreateClassScheduleRecurringNew">) => {
  const themed = useThemeStyles(stylesheets);
  const [isTimeModalOpen, timeModal] = useIsOpen(false);
  const { index, repeatRules } = route.params ?? {};
  const rule = parseRepeatRule(route.params);
  const openTimeModal = () => {
    setParams({ navigation, params: { startTime: parseRuleTime(rule.time).unix() } });
    timeModal.setOpen();
  };
  const onSave = generateReturnWithParams({
    navigation,
    params: { repeatRules: addOrReplaceRule(repeatRules ?? [], rule, index) },
    routeName: "CreateClassScheduleRecurring",
  });
  return (
    <ScreenFrame
      backupRouteName="InstructorSchedule"
      right={
        <TextButton color="BLUE" onPress={onSave}>
          {index == null ? "Add" : "Update"}
        </TextButton>
      }
      title={index == null ? "New time" : "Edit time"}
    >
      <ScrollView>
        <Text role="heading" style={main.heading}>
          Time
        </Text>
        <View style={themed("row")}>
          <Touchable hitSlop={14} onPress={openTimeModal} style={main.text}>
            <Text>{parseRuleTime(rule.time).format("h:mm A")}</Text>
          </Touchable>
          <TextButton color="BLUE" onPress={openTimeModal}>
            Edit
          </TextButton>
        </View>
        <Text role="heading" style={main.heading}>
          Day
        </Text>
        <View aria-label="Day" role="radiogroup">
          {WEEKDAYS.map((day) => (
            <RadioRow
              isSelected={day === rule.day}
              key={day}
              label={formatWeekday(day)}
              onPress={generateSetParams({ navigation, params: { day } })}
            />
          ))}
        </View>
      </ScrollView>
      <EditTimeModal label="Time" onClose={timeModal.setClosed} visible={isTimeModalOpen} />
    </ScreenFrame>
  );
};
