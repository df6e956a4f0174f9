import { View } from "react-native";
import { Text } from "../text";
import { OverlayButton } from "./OverlayButton";
import { pictures } from "./pictures";
import { styles } from "./StreamOverlay.styles";

const SKIP_SECONDS = 15;

const sizes = {
  landscape: { margin: 25, part: 32, play: 48, skip: 42 },
  portrait: { margin: 18, part: 23, play: 35, skip: 31 },
};

export type PlaybackButtonsProps = {
  isLandscape: boolean;
  isPaused: boolean;
  isPlayingVODStream: boolean;
  /** Called with the number of seconds to skip. A negative number skips back. */
  onSkip: (seconds: number) => void;
  /** Called with the index of the part of the recording that should play from its beginning. */
  onSkipToPart: (index: number) => void;
  onTogglePlayback: () => void;
  partsTotal: number;
  videoAssetIndex: number;
};

/** The play button and, for a recording, the buttons that skip within it. */
export const PlaybackButtons = ({
  isLandscape,
  isPaused,
  isPlayingVODStream,
  onSkip,
  onSkipToPart,
  onTogglePlayback,
  partsTotal,
  videoAssetIndex,
}: PlaybackButtonsProps) => {
  const { margin, part, play, skip } = sizes[isLandscape ? "landscape" : "portrait"];
  const style = { marginHorizontal: margin };
  const hasParts = isPlayingVODStream && partsTotal > 1;
  return (
    <View style={styles.buttons}>
      {hasParts && (
        <OverlayButton
          allowsRapidPresses
          disabled={videoAssetIndex <= 0}
          label="Previous part"
          onPress={() => onSkipToPart(videoAssetIndex - 1)}
          picture={pictures.prevVideo}
          size={part}
          style={style}
        />
      )}
      {isPlayingVODStream && (
        <OverlayButton
          allowsRapidPresses
          label={`Back ${SKIP_SECONDS} seconds`}
          onPress={() => onSkip(-SKIP_SECONDS)}
          picture={pictures.rewind}
          size={skip}
          style={style}
        >
          <Text style={styles.skipText}>{SKIP_SECONDS}</Text>
        </OverlayButton>
      )}
      <OverlayButton
        label={isPaused ? "Play" : "Pause"}
        onPress={onTogglePlayback}
        picture={isPaused ? pictures.play : pictures.pause}
        size={play}
        style={style}
      />
      {isPlayingVODStream && (
        <OverlayButton
          allowsRapidPresses
          isMirrored
          label={`Forward ${SKIP_SECONDS} seconds`}
          onPress={() => onSkip(SKIP_SECONDS)}
          picture={pictures.rewind}
          size={skip}
          style={style}
        >
          <Text style={styles.skipText}>{SKIP_SECONDS}</Text>
        </OverlayButton>
      )}
      {hasParts && (
        <OverlayButton
          allowsRapidPresses
          disabled={videoAssetIndex + 1 >= partsTotal}
          isMirrored
          label="Next part"
          onPress={() => onSkipToPart(videoAssetIndex + 1)}
          picture={pictures.prevVideo}
          size={part}
          style={style}
        />
      )}
    </View>
  );
};
