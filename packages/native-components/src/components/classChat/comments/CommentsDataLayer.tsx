import type { OrientationLock } from "@quorvale/device";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { JoinedUser } from "../ClassChat.utils";
import { type ClassChatOptions, useClassChat } from "../useClassChat";
import { Comments, type CommentsBaseProps } from "./Comments";
import * as operations from "./Comments.operations";

type CommentsDataLayerProps = ClassChatOptions &
  CommentsBaseProps & {
    joinedUsers?: readonly JoinedUser[];
    setControlsPressedTime?: (milliseconds: number) => void;
    setOrientation?: (orientation: OrientationLock) => void;
  };

/** The chat on top of a full-screen video. */
export const CommentsDataLayer = ({
  elapsedSeconds,
  instructorId,
  isPlayingVODStream,
  joinedUsers,
  setControlsPressedTime,
  setOrientation,
  textState,
  ...baseProps
}: CommentsDataLayerProps) => {
  const { field, isTyping, list, moods, onPressMood, openTip, requireLogin } = useClassChat(operations, {
    elapsedSeconds,
    instructorId,
    isPlayingVODStream,
    textState,
  });
  const leaveTip = () => {
    openTip?.();
    // Switch the class's page back to portrait as well. The tip screen now covers that page.
    setOrientation?.("PORTRAIT");
  };
  return (
    <Comments
      {...baseProps}
      field={field}
      insets={useSafeAreaInsets()}
      isTyping={isTyping}
      joinedUsers={joinedUsers}
      list={list}
      moods={moods}
      onPressMood={onPressMood}
      onTip={openTip && (() => requireLogin(leaveTip))}
      onTouch={() => setControlsPressedTime?.(Date.now())}
    />
  );
};
