/*
 * Renders one row of the check-in chart: the icon, the name on top of a bar, and the shortened
 * count. The bar's width is relative to the most frequent activity, so 125 check-ins out of a
 * maximum of 500 give 25%, while null or zero still gives 1%.
 */
import { shortNumber } from "@quorvale/core";
import { View } from "react-native";
import { Picture } from "../../../components/picture";
import { Text } from "../../../components/text";
import { useThemeStyles } from "../../../hooks/useTheme";
import { getBarLength } from "../VenueProfile.utils";
import type { VenueActivity } from "./CheckinActivities.operations";
import { stylesheets } from "./CheckinActivities.styles";

type ActivityProps = Pick<VenueActivity, "icon" | "name" | "totalCheckins"> & {
  /** The number of check-ins for the most frequent activity. */
  maxTotalCheckins: number | null;
};

const { main } = stylesheets;

/** An activity, with a bar that shows how frequent it is. */
export const Activity = ({ icon, maxTotalCheckins, name, totalCheckins }: ActivityProps) => {
  // The bar is positioned absolutely and comes before the name, so it takes no space in the layout
  // and the name is drawn over it. The icon's box is rendered even without an icon, which keeps
  // the bars of all rows aligned.
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={main.row}>
      <View style={main.icon}>{icon && <Picture height={16} source={{ uri: icon }} width={16} />}</View>
      <View style={main.middle}>
        <View style={themed("bar", { width: getBarLength(totalCheckins, maxTotalCheckins) })} />
        <Text numberOfLines={1} style={main.name}>
          {name}
        </Text>
      </View>
      <Text style={main.count}>{shortNumber(totalCheckins)}</Text>
    </View>
  );
};
