/*
 * Confirms a completed check-in with the person, the venue, the time, the class and the other
 * attendees. Most of this comes from the visit in the server's response, but the other attendees
 * come from the `dependents` that accompany it. The button at the bottom stays in place while the
 * details scroll.
 */
import { getFullname } from "@quorvale/core";
import dayjs from "dayjs";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ScreenTitle } from "../../context/screenTitle";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { bottomPadding, topPadding } from "../../utilities/safeArea";
import { createStylesheets } from "../../utilities/theme";
import { Button } from "../button";
import { ContactImage } from "../contactImage";
import { Text } from "../text";
import type { CheckinConfirmation } from "./sendCheckin";

/**
 * Only `details` and `step` have theme-dependent colors, so these go through `themed`. The other
 * styles are read from `stylesheets.main` directly.
 */
const stylesheets = createStylesheets({
  template: {
    details: { borderTopColor: "sectionBorder" },
    step: { backgroundColor: "background" },
  },
  main: {
    avatar: { alignItems: "center", marginVertical: 24 },
    content: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 32 },
    detail: { gap: 4 },
    details: { borderTopWidth: 1, gap: 20, marginTop: 32, paddingTop: 24 },
    done: { marginHorizontal: SCREEN_PADDING, marginTop: 8 },
    label: { fontSize: 10, opacity: 0.5 },
    name: { fontSize: 18, textAlign: "center" },
    step: { flex: 1 },
    title: { fontSize: 24, textAlign: "center" },
    value: { fontSize: 14 },
  },
});

/**
 * Takes a list, so that several attendees can share one label with a line for each. A missing
 * value leaves its line empty.
 */
const Detail = ({ label, values }: { label: string; values: readonly (string | null | undefined)[] }) => (
  <View style={stylesheets.main.detail}>
    <Text style={stylesheets.main.label}>{label}</Text>
    {values.map((value, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two people may have the same name, and the lines are never reordered.
      <Text key={index} style={stylesheets.main.value}>
        {value}
      </Text>
    ))}
  </View>
);

/**
 * The heading is split into two texts inside one `accessible` view, so screen readers read it as a
 * single heading. `enteredTime` is in seconds, as `dayjs.unix` expects, and the square brackets in
 * the format keep "at" as literal text, as in "5 Mar 2030 at 6:05pm". The time is compared with
 * null, so a value of 0 would still be shown.
 */
export const Success = ({ dependents, onClose, visit }: CheckinConfirmation & { onClose: () => void }) => {
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  // `class` is a reserved word, so it needs another name here.
  const { class: visitedClass, enteredTime, gym, user } = visit;
  // The visit's user already appears at the top. If the visit belongs to dependent 3 and the
  // dependents are 3 and 4, only 4 is listed as another attendee. Without a user, nobody is
  // filtered out.
  const others = dependents.filter(({ id }) => id !== user?.id);
  return (
    <View
      style={themed("step", { paddingBottom: bottomPadding({ insets }), paddingTop: topPadding({ insets }) })}
    >
      <ScrollView contentContainerStyle={stylesheets.main.content}>
        <ScreenTitle title="Check In was successful!" />
        <View accessible role="heading">
          <Text style={stylesheets.main.title}>Check In was</Text>
          <Text style={stylesheets.main.title}>successful!</Text>
        </View>
        <View style={stylesheets.main.avatar}>
          <ContactImage size="huge" user={user} />
        </View>
        <Text style={stylesheets.main.name}>{getFullname(user)}</Text>
        <View style={themed("details")}>
          <Detail label="VENUE" values={[gym?.name]} />
          {enteredTime !== null && (
            <Detail
              label="DATE AND TIME"
              values={[dayjs.unix(enteredTime).format("D MMM YYYY [at] h:mma")]}
            />
          )}
          <Detail label="CHECKING IN TO" values={[visitedClass?.name ?? "Drop In"]} />
          {others.length > 0 && <Detail label="OTHER ATTENDEES" values={others.map(getFullname)} />}
        </View>
      </ScrollView>
      <Button color="pink" containerStyle={stylesheets.main.done} onPress={onClose} size="large">
        Done
      </Button>
    </View>
  );
};
