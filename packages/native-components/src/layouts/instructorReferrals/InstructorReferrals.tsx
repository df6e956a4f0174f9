/*
 * Explains the referral bonus and offers a button that copies the instructor's share link. The
 * link itself never reaches this component, which only gets a callback and a failure flag.
 */
import { colors } from "@quorvale/colors";
import { ScrollView, View } from "react-native";
import { referral } from "../../assets/referral";
import { AsyncContent } from "../../components/asyncContent";
import { Button } from "../../components/button";
import { icons } from "../../components/icon/icons";
import { Picture } from "../../components/picture";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { styles } from "./InstructorReferrals.styles";

type InstructorReferralsProps = {
  /**
   * Separate from a missing `onCopy`. If there is no callback but nothing has failed either, the
   * button is disabled.
   */
  hasFailed: boolean;
  /** Undefined while there is no link to copy. */
  onCopy?: () => void;
};

/**
 * Only the button is inside `AsyncContent`, so the picture and the explanation stay visible if the
 * link can't be loaded. The amount is written out in both the heading and the description, so a
 * change has to cover both.
 */
export const InstructorReferrals = ({ hasFailed, onCopy }: InstructorReferralsProps) => (
  <ScreenFrame backupRouteName="InstructorSettings">
    <ScrollView contentContainerStyle={styles.container}>
      <Picture color={colors.blue[900]} height={216} source={referral} width={216} />
      <Text role="heading" style={styles.title}>
        Give $50, Get $50
      </Text>
      <Text style={styles.description}>
        Get $50 when an instructor signs up using your share link, gets approved, and teaches their first
        class. Your friend also gets a $50 bonus for signing up.
      </Text>
      <View style={styles.bottom}>
        <AsyncContent hasFailed={hasFailed} isSmall>
          <Button color="blue" disabled={!onCopy} onPress={onCopy} prependImage={icons.link} size="large">
            Copy My Link
          </Button>
        </AsyncContent>
      </View>
    </ScrollView>
  </ScreenFrame>
);
