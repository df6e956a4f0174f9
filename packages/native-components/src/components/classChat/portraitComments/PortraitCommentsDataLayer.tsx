import { use } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";
import { InstructorTipPopupContext } from "../InstructorTipPopupContext";
import { type ClassChatOptions, useClassChat } from "../useClassChat";
import { PortraitComments } from "./PortraitComments";
import * as operations from "./PortraitComments.operations";
import { getViewsText } from "./PortraitComments.utils";

type PortraitCommentsDataLayerProps = ClassChatOptions & {
  containerStyle?: StyleProp<ViewStyle>;
  onClose?: () => void;
  /** Whether the chat is next to the page's content. It then has the page's colors and no title. */
  shouldAllowWideScreen?: boolean;
};

/**
 * The chat below the video, beside it in low windows, or beside the page in wide windows. The chat on top of a
 * full-screen video is `Comments`.
 */
export const PortraitCommentsDataLayer = ({
  elapsedSeconds,
  instructorId,
  isPlayingVODStream = false,
  textState,
  ...baseProps
}: PortraitCommentsDataLayerProps) => {
  const {
    classInstance,
    field,
    isTyping,
    list,
    moods,
    onPressMood,
    openTip,
    requireLogin,
    getElapsedSeconds,
  } = useClassChat(operations, { elapsedSeconds, instructorId, isPlayingVODStream, textState });
  const popup = use(InstructorTipPopupContext);
  const views = useTimeDependentValue(() =>
    classInstance ? getViewsText(classInstance, isPlayingVODStream) : null,
  );
  const openTipPopup = () => popup.onOpen({ elapsedSeconds: getElapsedSeconds(), isPlayingVODStream });
  const canLeaveTip = classInstance?.instructor2?.hasValidPayoutAccount && openTip;
  return (
    <PortraitComments
      {...baseProps}
      field={field}
      insets={useSafeAreaInsets()}
      isTyping={isTyping}
      list={list}
      moods={moods}
      name={classInstance?.name}
      onPressMood={onPressMood}
      onTip={
        canLeaveTip ? () => requireLogin(baseProps.shouldAllowWideScreen ? openTipPopup : openTip) : null
      }
      views={views}
    />
  );
};
