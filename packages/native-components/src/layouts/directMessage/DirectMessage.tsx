import { KeyboardSpacer } from "@quorvale/device";
import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { Icon } from "../../components/icon";
import { LoadError } from "../../components/loadError";
import { ScreenFrame } from "../../components/screenFrame";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import type { DirectMessageRecord, OtherUser } from "./DirectMessage.operations";
import { stylesheets } from "./DirectMessage.styles";
import { getBlockedText, getSubscribedTime } from "./DirectMessage.utils";
import { MessageBar } from "./MessageBar";
import { MessageList } from "./MessageList";
import { Paywall } from "./Paywall";
import { PersonTitle } from "./PersonTitle";

type DirectMessageProps = {
  authorizedUserId: number | null;
  bottomPadding: number;
  /** Newest first. */
  directMessages: readonly DirectMessageRecord[];
  /** Whether the messages couldn't be loaded. */
  hasFailed: boolean;
  hasMore: boolean;
  /** Whether the other user couldn't be loaded. */
  hasUserFailed: boolean;
  /** Id of the other user. If they are an instructor, their instructor record has the same id. */
  instructorId: number;
  /** Whether a request to block, unblock or report the other user is in flight. */
  isChanging: boolean;
  isLoading: boolean;
  isSending: boolean;
  message: string;
  onDirectMessage: () => void;
  onFetchMore: () => void;
  onOpenOptions: () => void;
  setMessage: (message: string) => void;
  /** The other user. Undefined until loaded. */
  user?: Partial<OtherUser>;
};

/** The conversation between the member and one other user. */
export const DirectMessage = ({
  authorizedUserId,
  bottomPadding,
  directMessages,
  hasFailed,
  hasMore,
  hasUserFailed,
  instructorId,
  isChanging,
  isLoading,
  isSending,
  message,
  onDirectMessage,
  onFetchMore,
  onOpenOptions,
  setMessage,
  user,
}: DirectMessageProps) => {
  const themed = useThemeStyles(stylesheets);
  const bannerText = user ? getBlockedText({ authorizedUserId, user }) : null;
  const canWrite = user?.canDirectMessage || bannerText !== null;
  return (
    <ScreenFrame
      backupParams={{ userId: instructorId }}
      backupRouteName="UserProfile"
      right={
        user?.id && (
          <Touchable
            aria-label="Options"
            hitSlop={{ bottom: 10, left: 20, right: 20, top: 10 }}
            isSending={isChanging}
            onPress={onOpenOptions}
          >
            <Icon name="dots" />
          </Touchable>
        )
      }
      title={
        user && <PersonTitle subscribedTime={getSubscribedTime({ authorizedUserId, user })} user={user} />
      }
    >
      <View style={themed("messages")}>
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <MessageList
            authorizedUserId={authorizedUserId}
            bannerText={bannerText}
            directMessages={directMessages}
            hasMore={hasMore}
            onFetchMore={onFetchMore}
          />
        </AsyncContent>
      </View>
      <View style={{ paddingBottom: bottomPadding }}>
        {user && !canWrite && <Paywall instructorId={instructorId} user={user} />}
        {user && canWrite && (
          <MessageBar
            isDisabled={bannerText !== null}
            isSending={isSending}
            message={message}
            onDirectMessage={onDirectMessage}
            setMessage={setMessage}
          />
        )}
        {/* Hidden if the messages couldn't be loaded either. The list above then shows the error, and its
            "Try Again" also refetches the user. */}
        {hasUserFailed && !hasFailed && <LoadError isSmall />}
      </View>
      <KeyboardSpacer />
    </ScreenFrame>
  );
};
