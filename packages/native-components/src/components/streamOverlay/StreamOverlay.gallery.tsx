import { type ComponentProps, useState } from "react";
import { View } from "react-native";
import { StreamOverlay } from ".";

const doNothing = () => {};

const Player = (props: Partial<ComponentProps<typeof StreamOverlay>>) => {
  const [totalPlaybackTime, setTotalPlaybackTime] = useState(700);
  const [isPaused, setIsPaused] = useState(true);
  return (
    <View style={{ aspectRatio: 16 / 9, backgroundColor: "#7A9A6B" }}>
      <StreamOverlay
        areCommentsShown
        isLandscape={false}
        isPaused={isPaused}
        isPlayingVODStream
        isShown
        name="Morning Yoga"
        onBack={doNothing}
        onDrag={doNothing}
        onFocusChange={doNothing}
        onSeek={setTotalPlaybackTime}
        onSkip={(seconds) => setTotalPlaybackTime(totalPlaybackTime + seconds)}
        onSkipToPart={doNothing}
        onToggleComments={doNothing}
        onToggleOrientation={doNothing}
        onTogglePlayback={() => setIsPaused(!isPaused)}
        onTouch={doNothing}
        partsTotal={2}
        partStartTimes={[600]}
        showStreamMessage={false}
        totalDuration={3600}
        totalPlaybackTime={totalPlaybackTime}
        videoAssetIndex={1}
        videoIsWaiting={false}
        {...props}
      />
    </View>
  );
};

export const isFullWidth = true;

export const states = {
  "a recording in parts": <Player />,
  "a live stream": <Player isPlayingVODStream={false} />,
  loading: <Player videoIsWaiting />,
};
