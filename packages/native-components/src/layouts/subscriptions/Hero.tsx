/*
 * Draws the banner that tops the plan list when an instructor led the member here. A rock wall
 * image fills the box, and a translucent layer with the back button and texts lies over it. The
 * banner pads its own content for the top inset, because `Subscriptions` renders it without a
 * `ScreenFrame`.
 */
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../components/backButton";
import { Header } from "../../components/header";
import { Rockwall } from "../../components/rockwall";
import { Text } from "../../components/text";
import { topPadding } from "../../utilities/safeArea";
import { HERO_HEIGHT, stylesheets } from "./Subscriptions.styles";

/**
 * The `id` is needed for the back button, which opens this instructor's profile if there is no
 * screen to return to.
 */
type HeroProps = {
  instructor: { id: number; user: { firstname: string | null } | null };
};

const { hero, heroContent, heroText, heroTitle } = stylesheets.main;

/** A header for members who came here from an instructor's class. */
export const Hero = ({ instructor }: HeroProps) => {
  const insets = useSafeAreaInsets();
  // `||` also catches a name that is blank after trimming: " Ines " gives "Ines", while null and "
  // " both give "this instructor".
  const name = instructor.user?.firstname?.trim() || "this instructor";
  return (
    <View style={hero}>
      <Rockwall height={HERO_HEIGHT} />
      <View style={[heroContent, { paddingTop: topPadding({ insets }) }]}>
        <Header
          backgroundColor="transparent"
          left={
            <BackButton
              backupParams={{ id: instructor.id }}
              backupRouteName="InstructorProfile"
              showOverlay
            />
          }
        />
        <Text role="heading" size="title2" style={heroTitle}>
          Subscribe to Quorvale
        </Text>
        <Text size="body1" style={heroText}>
          {`Get unlimited classes from ${name} and all your favorite instructors with a single subscription`}
        </Text>
      </View>
    </View>
  );
};
