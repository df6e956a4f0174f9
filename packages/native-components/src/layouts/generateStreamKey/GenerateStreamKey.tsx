import { colors } from "@quorvale/colors";
import { useIsOpen } from "@quorvale/hooks";
import { ScrollView, View } from "react-native";
import { Confirm } from "../../components/confirm";
import { ListItem } from "../../components/listItem";
import { LiveStreamTimer } from "../../components/liveStreamTimer";
import { LoadError } from "../../components/loadError";
import { OutlinedButton } from "../../components/outlinedButton";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { generateCopy } from "../../utilities/device";
import { streamServerUrl } from "../../utilities/urls";
import { STREAM_KEY_TOO_EARLY } from "../instructorEventProfile/InstructorEventProfile.utils";
import type { StreamedClass } from "./GenerateStreamKey.operations";
import { stylesheets } from "./GenerateStreamKey.styles";
import { getStatusText, getStatusTextBackground } from "./GenerateStreamKey.utils";

type GenerateStreamKeyProps = Pick<
  StreamedClass,
  "isLiveNow" | "liveStreamStartTime" | "muxLiveStreamStatus" | "streamKey"
> & {
  endLiveStream: () => void;
  isEnding: boolean;
  /** Whether it is too early to create a stream key for the class. */
  isTooEarly: boolean;
  /** Requests the stream key again after an error. Null if there is nothing to retry. */
  onRetry: (() => void) | null;
  viewersTotal: number;
};

const { main } = stylesheets;

export const GenerateStreamKey = ({
  endLiveStream,
  isEnding,
  isLiveNow,
  isTooEarly,
  liveStreamStartTime,
  muxLiveStreamStatus,
  onRetry,
  streamKey,
  viewersTotal,
}: GenerateStreamKeyProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  const [isConfirmOpen, confirm] = useIsOpen(false);
  const statusText = getStatusText({ isLiveNow, muxLiveStreamStatus });
  const streamSettings = streamKey ? { "Stream Key": streamKey, "Server URL": streamServerUrl } : {};
  return (
    <>
      <ScrollView contentContainerStyle={themed("content", bottomInsetStyle)}>
        <View>
          {onRetry ? (
            <LoadError isSmall onRetry={onRetry} style={main.explanation} />
          ) : (
            <Text size="subtitle1" style={main.explanation}>
              {isTooEarly && !streamKey
                ? STREAM_KEY_TOO_EARLY
                : "Copy and paste the following to use a streaming service outside Quorvale."}
            </Text>
          )}
          {Object.entries(streamSettings).map(([label, value]) => (
            <ListItem
              allowOverflow
              hasSecondaryText
              key={label}
              onPress={generateCopy({ value })}
              primaryText={label}
              rightIcon="copy"
              rightIconProps={{ color: colors.pink[600] }}
              secondaryText={value}
            />
          ))}
        </View>
        <View style={main.state}>
          <View style={[main.status, { backgroundColor: getStatusTextBackground({ statusText, theme }) }]}>
            <Text aria-live="polite" size="body1" style={main.statusText}>
              {statusText}
            </Text>
          </View>
          {isLiveNow && (
            <>
              <LiveStreamTimer liveStreamStartTime={liveStreamStartTime} viewersTotal={viewersTotal} />
              <OutlinedButton isDisabled={isEnding} onPress={confirm.setOpen}>
                End Live Stream
              </OutlinedButton>
            </>
          )}
        </View>
      </ScrollView>
      <Confirm
        messageText="Do you want to end the live stream? You will be unable to reconnect if you do."
        onCancel={confirm.setClosed}
        onCloseConfirm={confirm.setClosed}
        onConfirm={() => {
          confirm.setClosed();
          endLiveStream();
        }}
        titleText="End live stream?"
        visible={isConfirmOpen}
      />
    </>
  );
};
