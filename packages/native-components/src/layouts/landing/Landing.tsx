/*
 * Draws the first screen for members who aren't logged in: a picture, three points that slide in
 * one after another, and the buttons to sign up or log in. It also contains the dialog for
 * changing the server, which opens from one of the points. The component holds no state, so
 * visibility, the selected server and all actions come from its parent.
 */
import { colors } from "@quorvale/colors";
import { SystemBars } from "@quorvale/device";
import { Easing, ScrollView, View } from "react-native";
import { assets } from "../../assets";
import { ServerChips } from "../../components/environmentPicker";
import { Modal } from "../../components/modal";
import { Picture } from "../../components/picture";
import { Rockwall } from "../../components/rockwall";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { Touchable } from "../../components/touchable";
import { SCREEN_HEIGHT } from "../../utilities/platform";
import { styles } from "./Landing.styles";
import { SlideIn } from "./SlideIn";

type LandingProps = {
  /**
   * Controlled by the parent: `onOpenPicker` and `onClosePicker` only ask for a change.
   */
  isPickerVisible: boolean;
  onClosePicker: () => void;
  onLogin: () => void;
  /**
   * Opens the dialog for changing the server. Undefined in production, where members must not see this
   * dialog.
   */
  onOpenPicker?: () => void;
  /**
   * Receives the server that is picked in `ServerChips`. Closing the dialog is a separate
   * callback.
   */
  onSelectBaseUrl: (baseUrl: string) => void;
  onSignUp: () => void;
  /**
   * The server that `ServerChips` gets as the current one.
   */
  selectedBaseUrl: string;
};

export const Landing = ({
  isPickerVisible,
  onClosePicker,
  onLogin,
  onOpenPicker,
  onSelectBaseUrl,
  onSignUp,
  selectedBaseUrl,
}: LandingProps) => {
  // The second point doubles as the way to the server dialog. When `onOpenPicker` is undefined it
  // is disabled and has no button role, just like its neighbors. `activeOpacity={1}` further down
  // keeps it from dimming when pressed. The texts also serve as keys, so they have to differ.
  const points = [
    { icon: assets.feed, text: "Find friends to play with" },
    { icon: assets.checkin, onPress: onOpenPicker, text: "At the best places to play" },
    { icon: assets.message, text: "Invite everyone with a tap" },
  ];
  // The picture comes before the scroll view so that the content is drawn on top of it, and it is
  // hidden from screen readers as mere decoration. The points start after 0, 600 and 1200 ms and
  // take 750 ms each, so the last one rests at 1950 ms. The question follows at 2500 ms; if points
  // are added or slowed down, its delay has to grow too. The two buttons don't slide, so members
  // can go on at once.
  return (
    <View style={styles.screen}>
      <SystemBars content="light" />
      <View aria-hidden style={styles.picture}>
        <Rockwall height={SCREEN_HEIGHT} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.points}>
          <Text role="heading" style={styles.title}>
            The Fitness Pass Made for Friends
          </Text>
          {points.map(({ icon, onPress, text }, index) => (
            <SlideIn delay={index * 600} duration={750} from={{ translateX: 300 }} key={text}>
              <Touchable
                accessibilityRole={onPress ? "button" : "none"}
                activeOpacity={1}
                disabled={!onPress}
                hitSlop={10}
                onPress={onPress}
                style={styles.point}
              >
                <Picture color={colors.white[900]} height={16} source={icon} width={16} />
                <Text style={styles.pointText}>{text}</Text>
              </Touchable>
            </SlideIn>
          ))}
        </View>
        <View style={styles.actions}>
          <SlideIn
            delay={2500}
            duration={1000}
            easing={Easing.out(Easing.poly(4))}
            from={{ translateY: -100 }}
          >
            <Text style={styles.question}>Ready to play?</Text>
          </SlideIn>
          <Touchable onPress={onSignUp} style={[styles.button, styles.signUp]}>
            <Text style={styles.buttonText}>Sign Up</Text>
          </Touchable>
          <Touchable onPress={onLogin} style={[styles.button, styles.login]}>
            <Text style={styles.buttonText}>Log In</Text>
          </Touchable>
        </View>
      </ScrollView>
      <Modal
        animationType="fade"
        aria-label="Change Server"
        onCloseModal={onClosePicker}
        visible={isPickerVisible}
      >
        <View style={styles.picker}>
          <ServerChips baseUrl={selectedBaseUrl} onSwitch={onSelectBaseUrl} />
          <TextButton onPress={onClosePicker}>Change Server</TextButton>
        </View>
      </Modal>
    </View>
  );
};
