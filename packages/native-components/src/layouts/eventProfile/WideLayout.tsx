/*
 * Arranges the page in three columns: instructors, the scrolling class page and the chat. The
 * playback fields pass through to the chat, which receives the elapsed seconds derived from them,
 * so that its comments can follow the stream.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { PortraitComments } from "../../components/classChat";
import { type PlaybackTime, useElapsedSeconds } from "../../components/classStream";
import { InstructorsSidePanel } from "../../components/instructorsSidePanel";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_HEIGHT } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/** Height of the bar of the web site that embeds this page. */
const BAR_HEIGHT = 65;
/**
 * A screen height of 900 leaves 835 for the chat. The same value serves as height, minimum and
 * maximum, so the chat can neither grow with its comments nor shrink.
 */
const CHAT_HEIGHT = SCREEN_HEIGHT - BAR_HEIGHT;

const stylesheets = createStylesheets({
  template: { chatColumn: { borderLeftColor: "border" } },
  main: {
    chat: { height: CHAT_HEIGHT, maxHeight: CHAT_HEIGHT, minHeight: CHAT_HEIGHT },
    chatColumn: { borderLeftWidth: 1, width: 340 },
    columns: { flex: 1, flexDirection: "row" },
    page: { flex: 1 },
  },
});

type WideLayoutProps = PlaybackTime & {
  children: ReactNode;
  instructorId: number | undefined;
};

/**
 * These styles don't depend on the theme. The chat column goes through themed instead, because its
 * border color is defined in the template part.
 */
const { main: styles } = stylesheets;

/** Shows the class page between the list of instructors and the chat. */
export const WideLayout = ({ children, instructorId, ...playbackTime }: WideLayoutProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={styles.columns}>
      <InstructorsSidePanel instructorId={instructorId} />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.page}>
        {children}
      </ScrollView>
      <View style={themed("chatColumn")}>
        <PortraitComments
          containerStyle={styles.chat}
          elapsedSeconds={useElapsedSeconds(playbackTime)}
          instructorId={instructorId}
          isPlayingVODStream={playbackTime.isPlayingVODStream}
          shouldAllowWideScreen
        />
      </View>
    </View>
  );
};
