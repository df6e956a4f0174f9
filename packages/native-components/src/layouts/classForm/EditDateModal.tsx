/*
 * Edits the date part of a start time that is kept in a route parameter. The form splits the time
 * into three texts and, on each render, combines them with the stored time into a new start.
 * `EditValueForm` gets that start, or null if it isn't allowed, along with the setter of the
 * parameter.
 */
import { useState } from "react";
import { Modal } from "../../components/modal";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { validateStartTime } from "../../routes";
import { getDateFields, getLatestStart, getStartOnDate, MAX_YEARS_AHEAD } from "./ClassTimes.utils";
import { EditValueForm, NumberField } from "./EditValueForm";
import { useRouteParam } from "./useRouteParam";

export type EditStartProps = {
  label?: string;
  onClose?: () => void;
  /** Name of the route parameter that stores the start time, in Unix seconds. */
  param?: string;
  visible?: boolean;
};

/**
 * The names must match the keys of `getDateFields`, because they select the text to show and to
 * replace.
 */
const FIELDS = [
  { label: "Month", name: "month" },
  { label: "Day", name: "day" },
  { label: "Year", name: "year" },
] as const;

const EditDateForm = ({ label, onClose, param = "startTime" }: EditStartProps & { label: string }) => {
  const [value, setStartTime] = useRouteParam(param);
  const startTime = validateStartTime(value);
  // Read once, when the form mounts. Later changes of the parameter don't overwrite what the user
  // has typed.
  const [fields, setFields] = useState(() => getDateFields(startTime));
  // For example, month "02" and day "30" give null, because the date would roll over into March.
  const newStart = getStartOnDate(startTime, fields);
  const latestStart = useTimeDependentValue(getLatestStart);
  const isTooLate = newStart !== null && newStart > latestStart;
  return (
    <EditValueForm
      label={label}
      onChange={setStartTime}
      onClose={onClose}
      errorText={
        isTooLate
          ? `Please enter a date within the next ${MAX_YEARS_AHEAD} years`
          : "Please enter a valid date"
      }
      value={isTooLate ? null : newStart}
    >
      {FIELDS.map(({ label: fieldLabel, name }) => (
        <NumberField
          key={name}
          label={fieldLabel}
          onChange={(digits) => setFields((current) => ({ ...current, [name]: digits }))}
          value={fields[name]}
        />
      ))}
    </EditValueForm>
  );
};

/** Lets an instructor move a class to another date at the same time of day. */
export const EditDateModal = ({ label = "Start Date", visible = false, ...props }: EditStartProps) => (
  <Modal aria-label={`Change ${label}`} isAboveKeyboard onCloseModal={props.onClose} visible={visible}>
    <EditDateForm {...props} label={label} />
  </Modal>
);
