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
  /** The newest first. */
  directMessages: readonly DirectMessageRecord[];
  /** The messages couldn't be loaded. */
  hasFailed: boolean;
  hasMore: boolean;
  /** It isn't known who the other is. */
  hasUserFailed: boolean;
  /** The other's id, which is also that of the instructor they may be. */
  instructorId: number;
  /** The other is being blocked or reported. */
  isChanging: boolean;
  isLoading: boolean;
  isSending: boolean;
  message: string;
  onDirectMessage: () => void;
  onFetchMore: () => void;
  onOpenOptions: () => void;
  setMessage: (message: string) => void;
  /** The other. Absent until they are known. */
  user?: Partial<OtherUser>;
};

/** What the member and one other person write to each other. */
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
        {/* One button asks again for both. */}
        {hasUserFailed && !hasFailed && <LoadError isSmall />}
      </View>
      <KeyboardSpacer />
    </ScreenFrame>
  );
};
