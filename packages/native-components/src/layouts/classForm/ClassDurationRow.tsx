/*
 * Shows a class's duration in a row that opens a modal with a number field. The field edits a
 * local text, and `EditDurationForm` turns that text into either a valid value or null with a
 * matching error text. The route parameter is the only link between the form and the row.
 */
import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { IconRow } from "../../components/iconRow";
import { Modal } from "../../components/modal";
import { Text } from "../../components/text";
import { MAX_CLASS_SECONDS } from "../../utilities/times";
import { EditValueForm, NumberField } from "./EditValueForm";
import { useRouteParam } from "./useRouteParam";

const DEFAULT_MINUTES = 60;
/**
 * The limit is defined in seconds, but this form counts in minutes.
 */
const MAX_MINUTES = MAX_CLASS_SECONDS / 60;

const EditDurationForm = ({ onClose }: { onClose: () => void }) => {
  const [value, setDuration] = useRouteParam("duration");
  // Kept as text, so that the field can be empty while the user types. An empty text counts as 0,
  // which gives the value null.
  const [minutes, setMinutes] = useState(String(value ?? DEFAULT_MINUTES));
  const isTooLong = Number(minutes) > MAX_MINUTES;
  return (
    <EditValueForm
      label="Duration"
      onChange={setDuration}
      onClose={onClose}
      errorText={
        isTooLong
          ? `A class can be at most ${MAX_MINUTES} minutes long`
          : "A class must be at least 1 minute long"
      }
      value={Number(minutes) > 0 && !isTooLong ? minutes : null}
    >
      <NumberField label="Duration (in minutes)" onChange={setMinutes} value={minutes} />
    </EditValueForm>
  );
};

/**
 * Shows the duration, and lets the instructor change it. It is stored in the route parameter "duration", in
 * minutes.
 */
export const ClassDurationRow = () => {
  // Without a stored duration, the row shows the default of 60 minutes but doesn't write it to the
  // route.
  const [value] = useRouteParam("duration");
  const [isEditing, durationModal] = useIsOpen(false);
  return (
    <>
      <IconRow
        end={<Text>{`${value ?? DEFAULT_MINUTES} Minutes`}</Text>}
        icon="timerOutlined"
        onPress={durationModal.setOpen}
      >
        <Text>Duration</Text>
      </IconRow>
      <Modal
        aria-label="Change Duration"
        isAboveKeyboard
        onCloseModal={durationModal.setClosed}
        visible={isEditing}
      >
        <EditDurationForm onClose={durationModal.setClosed} />
      </Modal>
    </>
  );
};
