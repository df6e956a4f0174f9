/*
 * Shows a static screen that explains that videos are uploaded in a web browser, with a button
 * that opens the videos link. The button names the site by its bare domain.
 */
import { settings } from "@quorvale/device";
import { ContainedButton } from "../../components/containedButton";
import { InfoScreen } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { QUORVALE_LINKS } from "../../constants";
import type { ScreenProps } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import { generateBack } from "../../utilities/navigation";

const domain = settings.WEB_SITE_URL.replace(/^\w+:\/\/(www\.)?|\/.*$/g, "");

/** Sends instructors to the web site, where they can upload their videos. */
export const InstructorUploadVideo = ({ navigation }: ScreenProps<"InstructorUploadVideo">) => (
  <ScreenFrame left="Back" onPressLeft={generateBack({ backupRouteName: "InstructorMyVideos", navigation })}>
    <InfoScreen
      button={
        <ContainedButton onPress={generateOpenURL({ url: QUORVALE_LINKS.VIDEOS })}>
          {`Visit ${domain}`}
        </ContainedButton>
      }
      description="You’ll need to do that through a web browser. Click the button below to be redirected."
      title="Want to upload a video?"
    />
  </ScreenFrame>
);
