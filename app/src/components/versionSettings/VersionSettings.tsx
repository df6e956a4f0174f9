import { ScreenFrame } from "@quorvale/native-components/src/components/screenFrame";
import { Separator } from "@quorvale/native-components/src/components/separator";
import { SettingsItem, type SettingsRow } from "@quorvale/native-components/src/components/settingsMenu";
import { withTheme } from "@quorvale/native-components/src/hooks/withTheme";
import type { Navigation } from "@quorvale/native-components/src/utilities/navigation";
import type { Theme } from "@quorvale/native-components/src/utilities/theme";
import { Fragment } from "react";
import { ScrollView } from "react-native";

type VersionSettingsProps = { navigation: Navigation; rows: readonly SettingsRow[]; theme?: Theme };

const VersionSettingsView = ({ navigation, rows, theme }: VersionSettingsProps) => (
  <ScreenFrame backupRouteName="Settings" navigation={navigation} title="Version">
    <ScrollView>
      {rows.map((row) => (
        <Fragment key={row.title}>
          <SettingsItem item={row} theme={theme} />
          <Separator />
        </Fragment>
      ))}
    </ScrollView>
  </ScreenFrame>
);

export const VersionSettings = withTheme(VersionSettingsView);
