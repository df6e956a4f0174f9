/*
 * Shows a class's start as two tappable texts, each of which opens its own modal. The row keeps
 * only the open state of the modals. The time itself stays in the route parameter, which the
 * modals edit, so the row shows a new value as soon as the parameter changes.
 */
import { useIsOpen } from "@quorvale/hooks";
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import { View } from "react-native";
import { IconRow } from "../../components/iconRow";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { validateInteger } from "../../routes";
import { stylesheets } from "./ClassRows.styles";
import { EditDateModal } from "./EditDateModal";
import { EditTimeModal } from "./EditTimeModal";
import { useRouteParam } from "./useRouteParam";

// The token `Do` in the date format below, which gives "5th" for example, needs this plugin.
dayjs.extend(advancedFormat);

const { main } = stylesheets;

type ClassDateTimeRowProps = { dateLabel?: string; timeLabel?: string };

/**
 * Shows the start date and time, and lets the instructor change them. They are stored in the route parameter
 * "startTime".
 */
export const ClassDateTimeRow = ({
  dateLabel = "Start Day",
  timeLabel = "Start Time",
}: ClassDateTimeRowProps) => {
  const [value] = useRouteParam("startTime");
  const [isDateOpen, dateModal] = useIsOpen(false);
  const [isTimeOpen, timeModal] = useIsOpen(false);
  const startTime = validateInteger(value);
  // Compares with undefined instead of testing for truthiness, because 0 is a number of Unix
  // seconds too. Without a valid time, the row shows just its icon.
  const start = startTime === undefined ? null : dayjs.unix(startTime);
  return (
    <>
      <IconRow icon="clockOutlined">
        {start && (
          <View style={main.line}>
            <Touchable hitSlop={12} onPress={dateModal.setOpen} style={main.lineStart}>
              <Text>{start.format("dddd, MMM Do")}</Text>
            </Touchable>
            <Touchable hitSlop={12} onPress={timeModal.setOpen}>
              <Text>{start.format("h:mm a")}</Text>
            </Touchable>
          </View>
        )}
      </IconRow>
      <EditDateModal label={dateLabel} onClose={dateModal.setClosed} visible={isDateOpen} />
      <EditTimeModal label={timeLabel} onClose={timeModal.setClosed} visible={isTimeOpen} />
    </>
  );
};
