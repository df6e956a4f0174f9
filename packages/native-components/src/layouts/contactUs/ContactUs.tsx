/*
 * Shows the support email address and the website as two rows, each of which opens its URL when
 * pressed.
 */
import { settings } from "@quorvale/device";
import { ScreenFrame } from "../../components/screenFrame";
import { SectionHeader } from "../../components/sectionHeader";
import { Separator } from "../../components/separator";
import { SettingsItem } from "../../components/settingsMenu";
import { generateOpenURL } from "../../utilities/device";

const { SUPPORT_EMAIL, WEB_SITE_URL } = settings;

/**
 * Both items are built once, when the module loads. The "mailto:" prefix makes the device open an
 * email app.
 */
const email = {
  onPress: generateOpenURL({ url: `mailto:${SUPPORT_EMAIL}` }),
  title: "Email",
  value: SUPPORT_EMAIL,
};
const website = { onPress: generateOpenURL({ url: WEB_SITE_URL }), title: "Website", value: WEB_SITE_URL };

export const ContactUs = () => (
  <ScreenFrame backupRouteName="Settings" title="Contact Us">
    <SectionHeader section={{ title: "CONTACT INFORMATION" }} />
    <SettingsItem item={email} />
    <Separator />
    <SettingsItem item={website} />
  </ScreenFrame>
);
