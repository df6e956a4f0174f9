/*
 * Draws the version screen as a scrolling list with a separator after each row. It loads nothing
 * itself: the rows arrive ready to show, and their titles serve as React keys, so no two may be
 * equal.
 */
import { ScreenFrame } from "@quorvale/native-components/src/components/screenFrame";
import { Separator } from "@quorvale/native-components/src/components/separator";
import { SettingsItem, type SettingsRow } from "@quorvale/native-components/src/components/settingsMenu";
import { Fragment } from "react";
import { ScrollView } from "react-native";

type VersionSettingsProps = { rows: readonly SettingsRow[] };

export const VersionSettings = ({ rows }: VersionSettingsProps) => (
  <ScreenFrame backupRouteName="Settings" title="Version">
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
