import { ScrollView, View } from "react-native";
import { BookButton } from "../../components/bookButton";
import { withTheme } from "../../hooks/withTheme";
import type { GetGeoLocation } from "../../routes";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Attendees } from "./attendees";
import { Description } from "./description";
import { Details } from "./details";
import type { EventProfileClass } from "./EventProfile.operations";
import { stylesheets } from "./EventProfile.styles";
import { Instructor } from "./instructor";
import { KeyInfo } from "./keyInfo";
import { KnowBeforeYouGo } from "./knowBeforeYouGo";
import { Location } from "./location";
import { OpenForBusiness } from "./openForBusiness";
import { Top } from "./top";
import { Venue } from "./venue";
import { Viewers } from "./viewers";

type EventProfileProps = {
  bottomPadding: number;
  classInstance: EventProfileClass;
  getGeoLocation: GetGeoLocation;
  hasAccessToStream: boolean;
  /** Where there is room, the book button stands beside the other actions. */
  hasBookBar: boolean;
  theme?: Theme;
};

const EventProfileView = ({
  bottomPadding,
  classInstance,
  getGeoLocation,
  hasAccessToStream,
  hasBookBar,
  theme,
}: EventProfileProps) => {
  const { format, gym, id, instructor2 } = classInstance;
  return (
    <View style={getThemeStyles({ styleKeys: "screen", stylesheets, theme })}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <View style={stylesheets.main.column}>
          <Top {...classInstance} hasAccessToStream={hasAccessToStream} />
          <KeyInfo classInstance={classInstance} hasBookButton={!hasBookBar} />
          {gym && <Venue {...gym} />}
          {instructor2 && <Instructor {...instructor2} classId={id} format={format} />}
          {gym && <OpenForBusiness {...gym} />}
          <Description {...classInstance} />
          <Details {...classInstance} />
          <Viewers {...classInstance} />
          <Attendees {...classInstance} />
          {gym && <KnowBeforeYouGo {...gym} />}
          <Location {...classInstance} getGeoLocation={getGeoLocation} />
        </View>
      </ScrollView>
      {hasBookBar && (
        <View
          style={getThemeStyles({
            styleKeys: "bookBar",
            stylesheets,
            theme,
            custom: { paddingBottom: bottomPadding },
          })}
        >
          <BookButton {...classInstance} containerStyle={stylesheets.main.bookButton} size="large" />
        </View>
      )}
    </View>
  );
};

export const EventProfile = withTheme(EventProfileView);
