import { colors } from "@quorvale/colors";
import { assets } from "@quorvale/native-components/src/assets";
import { BackButton } from "@quorvale/native-components/src/components/backButton";
import { Button } from "@quorvale/native-components/src/components/button";
import { Comments } from "@quorvale/native-components/src/components/classChat";
import type { JoinedUser } from "@quorvale/native-components/src/components/classChat/ClassChat.utils";
import { LiveStreamTimer } from "@quorvale/native-components/src/components/liveStreamTimer";
import { LoadingIndicator } from "@quorvale/native-components/src/components/loadingIndicator";
import { Overlay as FullScreen } from "@quorvale/native-components/src/components/overlay";
import { Picture, type PictureSource } from "@quorvale/native-components/src/components/picture";
import { pictures } from "@quorvale/native-components/src/components/streamOverlay/pictures";
import { Text } from "@quorvale/native-components/src/components/text";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import { topPadding } from "@quorvale/native-components/src/utilities/safeArea";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { StreamLoadingState } from "../streamIngest";
import { ICON_SIZE, styles, WHITE } from "./Overlay.styles";
import { getLoadingMessage, getStudioView } from "./Overlay.utils";
import { PreviewErrorBanner } from "./PreviewErrorBanner";

export type OverlayProps = {
  authorizedUserId: number | null;
  deviceOrientation: string;
  isLiveNow: boolean;
  isLoadingEndStream: boolean;
  isLoadingStartStream: boolean;
  joinedUsers: readonly JoinedUser[];
  liveStreamStartTime: number | null | undefined;
  onBack: () => void;
  onFlipCamera: () => void;
  onHideComments: () => void;
  /** Called by the main button. This button starts the live stream or, if the class is live, ends it. */
  onPress: () => void;
  onResetStreamPreview: () => void;
  onRetry: () => void;
  showComments: boolean;
  streamIngestLoadingState: StreamLoadingState | null;
  streamPreviewCrashed: boolean;
  viewersTotal: number;
};

/**
 * The second of the class that is passed to the chat. A live chat shows all comments, whatever this number
 * is, but null would hide them.
 */
const MAX_ELAPSED_SECONDS = 9999;

/**
 * Shows a phone that is turned clockwise. The icon is mirrored on Android, where the studio only allows the
 * other landscape orientation.
 */
const turnPhoneIcon = {
  paths: [
    "M9 1H3A2 2 0 0 0 1 3V16A2 2 0 0 0 3 18H9A2 2 0 0 0 11 16V3A2 2 0 0 0 9 1M9 15H3V3H9V15M21 13H13V15H21V21H9V20H6V21A2 2 0 0 0 8 23H21A2 2 0 0 0 23 21V15A2 2 0 0 0 21 13Z",
  ],
};

type ToolButtonProps = {
  color?: string;
  isSelected?: boolean;
  label: string;
  onPress: () => void;
  picture: PictureSource;
};

const ToolButton = ({ color = WHITE, isSelected, label, onPress, picture }: ToolButtonProps) => (
  <Touchable aria-label={label} aria-selected={isSelected} onPress={onPress} style={styles.iconButton}>
    <Picture color={color} height={ICON_SIZE} source={picture} width={ICON_SIZE} />
  </Touchable>
);

/**
 * The layer on top of the camera preview. It shows the controls, a loading or error message, or a request to
 * turn the phone.
 */
export const Overlay = ({
  authorizedUserId,
  deviceOrientation,
  isLiveNow,
  isLoadingEndStream,
  isLoadingStartStream,
  joinedUsers,
  liveStreamStartTime,
  onBack,
  onFlipCamera,
  onHideComments,
  onPress,
  onResetStreamPreview,
  onRetry,
  showComments,
  streamIngestLoadingState,
  streamPreviewCrashed,
  viewersTotal,
}: OverlayProps) => {
  const insets = useSafeAreaInsets();
  const insetStyle = { paddingRight: insets.right, paddingTop: topPadding({ insets }) };
  const { errorCode = null, reason, restart = null } = streamIngestLoadingState ?? {};
  const isSending = isLoadingStartStream || isLoadingEndStream;
  const studioView = getStudioView({
    deviceOrientation,
    isLive: isLiveNow,
    isLoading: isSending || (streamIngestLoadingState?.isLoading ?? false),
  });
  const backButton = <BackButton onPress={onBack} showOverlay />;
  const previewError = streamPreviewCrashed && <PreviewErrorBanner onReopen={onResetStreamPreview} />;

  if (studioView === "LOADING") {
    return (
      <FullScreen style={[styles.loading, insetStyle]}>
        <LoadingIndicator
          message={getLoadingMessage({ errorCode, isLoadingEndStream, isLoadingStartStream, restart })}
          theme="DARK"
        >
          {restart === "OFFERED" && reason && <Text style={[styles.whiteText, styles.reason]}>{reason}</Text>}
          {previewError}
          <View style={styles.loadingButtons}>
            {restart && (
              <Button color="blue" disabled={restart === "RUNNING"} onPress={onRetry} size="medium">
                Retry
              </Button>
            )}
            {isLiveNow && !isSending && (
              <Button color="pink" onPress={onPress} size="medium">
                End Live
              </Button>
            )}
          </View>
        </LoadingIndicator>
        {!isLiveNow && !isSending && (
          <View style={[styles.back, { top: insetStyle.paddingTop }]}>{backButton}</View>
        )}
      </FullScreen>
    );
  }
  if (studioView === "TURN_PHONE") {
    return (
      <FullScreen style={[styles.turnPhone, insetStyle]}>
        <View style={styles.turnPhoneText}>
          <Text style={styles.whiteText}>Turn phone to landscape mode</Text>
          <Picture
            color={WHITE}
            height={64}
            source={turnPhoneIcon}
            style={!isIos && styles.mirrored}
            width={64}
          />
        </View>
      </FullScreen>
    );
  }
  if (studioView === "TURN_UPSIDE_DOWN") {
    return (
      <FullScreen style={[styles.turnPhone, insetStyle]}>
        <Text style={[styles.whiteText, styles.upsideDown]}>Turn phone upside down</Text>
      </FullScreen>
    );
  }
  return (
    <FullScreen style={[styles.controls, insetStyle]}>
      {isLiveNow && showComments && (
        <View style={styles.comments}>
          <Comments
            canComment={false}
            elapsedSeconds={MAX_ELAPSED_SECONDS}
            instructorId={authorizedUserId}
            joinedUsers={joinedUsers}
            rightAligned={false}
          />
        </View>
      )}
      <View style={styles.middle}>
        <View style={styles.side}>{!isLiveNow && backButton}</View>
        <View style={styles.center}>
          <LiveStreamTimer liveStreamStartTime={liveStreamStartTime} viewersTotal={viewersTotal} />
          {previewError}
        </View>
        <View style={styles.side} />
      </View>
      <View style={styles.tools}>
        <ToolButton
          color={showComments ? WHITE : colors.blue[300]}
          label={showComments ? "Hide comments" : "Show comments"}
          onPress={onHideComments}
          picture={pictures.hideComments}
        />
        <Touchable
          aria-label={isLiveNow ? "End Live" : "GO LIVE"}
          onPress={onPress}
          style={isLiveNow ? styles.mainButtonLive : styles.mainButton}
        >
          {isLiveNow ? (
            <View style={styles.stop} />
          ) : (
            <>
              <Text style={styles.mainText}>GO</Text>
              <Text style={styles.mainText}>LIVE</Text>
            </>
          )}
        </Touchable>
        <ToolButton label="Flip camera" onPress={onFlipCamera} picture={assets.flip} />
      </View>
    </FullScreen>
  );
};
