import { AirPlayButton } from "@quorvale/device";
import { Animated, View } from "react-native";
import { isIos } from "../../utilities/platform";
import { THEMES } from "../../utilities/theme";
import { BackButton } from "../backButton";
import { Header } from "../header";
import { LoadingIndicator } from "../loadingIndicator";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { hasVisibleFocus } from "./hasVisibleFocus";
import { OverlayButton } from "./OverlayButton";
import { PlaybackButtons, type PlaybackButtonsProps } from "./PlaybackButtons";
import { Progress, type ProgressProps } from "./Progress";
import { pictures } from "./pictures";
import { styles } from "./StreamOverlay.styles";
import { getVideoTitle } from "./StreamOverlay.utils";
import { useFadeOut } from "./useFadeOut";

type StreamOverlayProps = PlaybackButtonsProps &
  ProgressProps & {
    areCommentsShown: boolean;
    isShown: boolean;
    name: string | null;
    onBack: () => void;
    /**
     * Called when one of the controls gets the keyboard focus or loses it, and when the list of AirPlay
     * devices opens or closes.
     */
    onFocusChange: (hasFocus: boolean) => void;
    onToggleComments: () => void;
    onToggleOrientation: () => void;
    /** Called for touches that don't hit a control. */
    onTouch: () => void;
    /** Whether a message is shown in place of the video. */
    showStreamMessage: boolean;
    /** Whether the video is loading or has stalled. */
    videoIsWaiting: boolean;
  };

/** The player's controls, which lie over the video. */
export const StreamOverlay = ({
  areCommentsShown,
  isShown,
  name,
  onBack,
  onFocusChange,
  onToggleComments,
  onToggleOrientation,
  onTouch,
  showStreamMessage,
  videoIsWaiting,
  onDrag,
  onSeek,
  partStartTimes,
  totalDuration,
  totalPlaybackTime,
  ...buttonProps
}: StreamOverlayProps) => {
  const { isLandscape, isPlayingVODStream, partsTotal, videoAssetIndex } = buttonProps;
  const isBuffering = videoIsWaiting && !showStreamMessage;
  const isVisible = isShown || isBuffering;
  const { isRendered, opacity } = useFadeOut(isVisible);
  const areControlsHidden = isBuffering || showStreamMessage;
  return (
    <Touchable
      accessibilityRole={isRendered ? "none" : "button"}
      accessible={!isRendered}
      activeOpacity={1}
      aria-label={isRendered ? undefined : "Show controls"}
      focusable={!isRendered}
      onPress={onTouch}
      style={styles.overlay}
    >
      {isRendered && (
        <Animated.View
          onBlur={() => onFocusChange(false)}
          onFocus={() => hasVisibleFocus() && onFocusChange(true)}
          style={[
            styles.controls,
            !showStreamMessage && styles.veil,
            { opacity, pointerEvents: isVisible ? "auto" : "none" },
          ]}
        >
          <Header
            backgroundColor="transparent"
            left={
              <BackButton
                iconStyle={styles.backIcon}
                innerStyle={styles.backDisc}
                onPress={onBack}
                style={isLandscape ? styles.backButtonLandscape : styles.backButton}
              />
            }
            right={
              !areControlsHidden && (
                <View style={[styles.right, isLandscape && styles.rightLandscape]}>
                  {/* The list of devices closes together with the button, so the controls have to stay visible. */}
                  {isIos && <AirPlayButton onListOpenChange={onFocusChange} style={styles.airPlay} />}
                  {isLandscape && (
                    <OverlayButton
                      label={areCommentsShown ? "Hide chat" : "Show chat"}
                      onPress={onToggleComments}
                      picture={areCommentsShown ? pictures.hideComments : pictures.showComments}
                      size={24}
                    />
                  )}
                </View>
              )
            }
            title={
              <Text numberOfLines={1} style={styles.title}>
                {getVideoTitle({ name, partsTotal: isPlayingVODStream ? partsTotal : 0, videoAssetIndex })}
              </Text>
            }
          />
          {isBuffering && <LoadingIndicator theme={THEMES.dark} />}
          {!areControlsHidden && <PlaybackButtons {...buttonProps} />}
          <View style={[styles.bottomRow, isLandscape && styles.bottomRowLandscape]}>
            {isPlayingVODStream && !areControlsHidden ? (
              <Progress
                onDrag={onDrag}
                onSeek={onSeek}
                partStartTimes={partStartTimes}
                totalDuration={totalDuration}
                totalPlaybackTime={totalPlaybackTime}
              />
            ) : (
              <View style={styles.live}>
                {!areControlsHidden && <View style={styles.liveDot} />}
                {!areControlsHidden && <Text style={styles.liveText}>Live Broadcast</Text>}
              </View>
            )}
            <OverlayButton
              label={isLandscape ? "Leave full screen" : "Full screen"}
              onPress={onToggleOrientation}
              picture={isLandscape ? pictures.exitFullscreen : pictures.enterFullscreen}
              size={20}
              style={styles.fullscreen}
            />
          </View>
        </Animated.View>
      )}
    </Touchable>
  );
};
