import { settings } from "@quorvale/device";
import { ScreenFrame } from "../../components/screenFrame";
import { SectionHeader } from "../../components/sectionHeader";
import { Separator } from "../../components/separator";
import { SettingsItem } from "../../components/settingsMenu";
import { withTheme } from "../../hooks/withTheme";
import type { ScreenProps } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import type { Theme } from "../../utilities/theme";

const { SUPPORT_EMAIL, WEB_SITE_URL } = settings;

const email = {
  onPress: generateOpenURL({ url: `mailto:${SUPPORT_EMAIL}` }),
  title: "Email",
  value: SUPPORT_EMAIL,
};
const website = { onPress: generateOpenURL({ url: WEB_SITE_URL }), title: "Website", value: WEB_SITE_URL };

const ContactUsView = ({ navigation, theme }: ScreenProps<"ContactUs"> & { theme?: Theme }) => (
  <ScreenFrame backupRouteName="Settings" navigation={navigation} title="Contact Us">
    <SectionHeader section={{ title: "CONTACT INFORMATION" }} theme={theme} />
    <SettingsItem item={email} theme={theme} />
    <Separator />
    <SettingsItem item={website} theme={theme} />
  </ScreenFrame>
);

export const ContactUs = withTheme(ContactUsView);
