import { useState } from "react";
import { View } from "react-native";
import { Icon } from "../../components/icon";
import { Modal } from "../../components/modal";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { validateStartTime } from "../../routes";
import { getStartAtTime, getTimeFields, type TimeFields } from "./ClassTimes.utils";
import type { EditStartProps } from "./EditDateModal";
import { EditValueForm, NumberField } from "./EditValueForm";
import { styles } from "./EditValueForm.styles";
import { useRouteParam } from "./useRouteParam";

const DAY_HALVES = [
  { isAm: true, text: "AM" },
  { isAm: false, text: "PM" },
];

const EditTimeForm = ({ label, onClose, param = "startTime" }: EditStartProps & { label: string }) => {
  const [value, setStartTime] = useRouteParam(param);
  const startTime = validateStartTime(value);
  const [fields, setFields] = useState(() => getTimeFields(startTime));
  const updateFields = (changes: Partial<TimeFields>) => setFields((current) => ({ ...current, ...changes }));
  return (
    <EditValueForm
      label={label}
      onChange={setStartTime}
      onClose={onClose}
      errorText="Please enter a valid time"
      value={getStartAtTime(startTime, fields)}
    >
      <NumberField label="Hours" onChange={(hours) => updateFields({ hours })} value={fields.hours} />
      <NumberField label="Minutes" onChange={(minutes) => updateFields({ minutes })} value={fields.minutes} />
      <View role="radiogroup">
        {DAY_HALVES.map(({ isAm, text }) => (
          <Touchable
            accessibilityRole="radio"
            aria-checked={isAm === fields.isAm}
            key={text}
            onPress={() => updateFields({ isAm })}
            style={styles.choice}
          >
            <Icon name={isAm === fields.isAm ? "checkCircleOutlined" : "circleOutlined"} />
            <Text>{text}</Text>
          </Touchable>
        ))}
      </View>
    </EditValueForm>
  );
};

/** Lets an instructor move a class to another time of the same day. */
export const EditTimeModal = ({ label = "Start Time", visible = false, ...props }: EditStartProps) => (
  <Modal aria-label={`Change ${label}`} isAboveKeyboard onCloseModal={props.onClose} visible={visible}>
    <EditTimeForm {...props} label={label} />
  </Modal>
);
