import { ScreenFrame } from "@quorvale/native-components/src/components/screenFrame";
import { Separator } from "@quorvale/native-components/src/components/separator";
import { SettingsItem, type SettingsRow } from "@quorvale/native-components/src/components/settingsMenu";
import type { Navigation } from "@quorvale/native-components/src/utilities/navigation";
import { Fragment } from "react";
import { ScrollView } from "react-native";

type VersionSettingsProps = { navigation: Navigation; rows: readonly SettingsRow[] };

export const VersionSettings = ({ navigation, rows }: VersionSettingsProps) => (
  <ScreenFrame backupRouteName="Settings" navigation={navigation} title="Version">
    <ScrollView>
      {rows.map((row) => (
        <Fragment key={row.title}>
          <SettingsItem item={row} />
          <Separator />
        </Fragment>
      ))}
    </ScrollView>
  </ScreenFrame>
);
