/*
 * Puts the class page, passed as `children`, into a middle column that scrolls on its own between
 * the instructors' panel and the chat. The playback props are collected in `time`, from which the
 * chat gets its elapsed seconds.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { PortraitComments } from "../../../components/classChat";
import { type PlaybackTime, useElapsedSeconds } from "../../../components/classStream";
import { InstructorsSidePanel } from "../../../components/instructorsSidePanel";
import { useThemeStyles } from "../../../hooks/useTheme";
import { stylesheets } from "./WideLayout.styles";

type WideLayoutProps = PlaybackTime & {
  children: ReactNode;
  instructorId: number | undefined;
};

/**
 * These styles carry no theme colours. The chat column goes through `themed` instead, because its
 * border colour depends on the theme.
 */
const { main: styles } = stylesheets;

/** The class's page between the instructors and the chat. */
export const WideLayout = ({ children, instructorId, ...time }: WideLayoutProps) => {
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
          elapsedSeconds={useElapsedSeconds(time)}
          instructorId={instructorId}
          isPlayingVODStream={time.isPlayingVODStream}
          shouldAllowWideScreen
        />
      </View>
    </View>
  );
};
