/** Rows that the forms for class templates, new classes and existing classes share. */
import type { ComponentProps, ReactNode } from "react";
import { Image, View } from "react-native";
import { IconRow } from "../../components/iconRow";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { useThemeStyles } from "../../hooks/useTheme";
import { getCityDistanceText } from "../../utilities/places";
import { getSkillLevel } from "../../utilities/skillLevels";
import { getSquarePhotoUrl } from "../../utilities/urls";
import type { ClassPlace } from "./ClassRows.fragments";
import { PHOTO_SIZE, stylesheets } from "./ClassRows.styles";
import { CLASS_FORMAT } from "./ClassRows.utils";

/**
 * Callers can set only these props of `IconRow`. The rows below choose the icon and content
 * themselves.
 */
type RowProps = Pick<ComponentProps<typeof IconRow>, "end" | "onPress">;

/**
 * These styles don't depend on the theme, so components can use them without a hook.
 */
const { main } = stylesheets;

type PhotoAndNameRowProps = { children: ReactNode };

/** The first row of a class form, with the photo and the name. */
export const PhotoAndNameRow = ({ children }: PhotoAndNameRowProps) => {
  // The border color of this row comes from the theme, so the fixed styles alone aren't enough.
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("top")}>{children}</View>;
};

type TemplatePhotoProps = {
  /**
   * Every level may be missing, for example while the class loads. The component then shows an
   * empty box.
   */
  classDetail?: {
    readonly instructor?: { readonly user?: { readonly photo?: string | null } | null } | null;
    readonly photo?: string | null;
  } | null;
};

/** Shows the photo of the template or, if it has none, of its instructor. */
export const TemplatePhoto = ({ classDetail }: TemplatePhotoProps) => {
  // `||` also skips an empty text, which `??` would keep. So a template whose photo is "" still
  // falls back to the photo of its instructor.
  const uri = getSquarePhotoUrl(classDetail?.photo || classDetail?.instructor?.user?.photo, PHOTO_SIZE);
  // The empty view has the same size as the photo, so the name beside it doesn't move when a photo
  // appears.
  return uri ? <Image source={{ uri }} style={main.photo} /> : <View style={main.photo} />;
};

/** Shows a label, with its value at the end of the line. */
export const LabeledValue = ({ children, label }: { children: ReactNode; label: string }) => (
  <View style={main.line}>
    <Text style={main.lineStart}>{label}</Text>
    {children}
  </View>
);

/**
 * Every format other than a live stream is shown as "In-person", including values that aren't in
 * `CLASS_FORMAT`.
 */
export const FormatRow = ({ format, ...row }: RowProps & { format: string }) => {
  const isOnline = format === CLASS_FORMAT.liveStream;
  return (
    <IconRow {...row} icon={isOnline ? "virtual" : "people"}>
      <Text>{isOnline ? "Online" : "In-person"}</Text>
    </IconRow>
  );
};

/**
 * The row only displays the flag. To let the user change it, the caller passes `onPress`.
 */
export const VisibilityRow = ({ isVideoPublic, ...row }: RowProps & { isVideoPublic: boolean }) => (
  <IconRow {...row} icon={isVideoPublic ? "earth" : "earthOff"}>
    <Text>{isVideoPublic ? "Public" : "Unlisted"}</Text>
  </IconRow>
);

type TextRowProps = Pick<ComponentProps<typeof IconRow>, "icon"> & {
  label: string;
  onChange: (text: string) => void;
  value: string | null;
};

/**
 * The label serves twice: as the placeholder, which disappears once there is text, and as the
 * accessible name, which stays.
 */
const TextRow = ({ icon, label, onChange, value }: TextRowProps) => (
  <IconRow icon={icon}>
    <TextInput
      aria-label={label}
      multiline
      numberOfLines={4}
      onChangeText={onChange}
      placeholder={label}
      style={main.field}
      value={value}
    />
  </IconRow>
);

type InPersonRowsProps = {
  /**
   * Shown only if `hasLimitedCapacity` is true: 12 gives "12 people". Otherwise the row says
   * "Unlimited", even if a number is still set here.
   */
  capacity?: number | null;
  directions: string | null;
  hasLimitedCapacity: boolean;
  /**
   * Only the directions are edited within these rows. For the place and the capacity, the rows
   * just report a press, and the caller has to open an editor.
   */
  onChange: (change: { directions: string }) => void;
  onPressCapacity: () => void;
  onPressPlace: () => void;
  /**
   * Without a place, the row asks the user to add one. If the address equals the name, it is shown
   * once instead of twice.
   */
  place?: ClassPlace | null;
};

/** The rows that only in-person classes have: place, directions and capacity. */
export const InPersonRows = ({
  capacity,
  directions,
  hasLimitedCapacity,
  onChange,
  onPressCapacity,
  onPressPlace,
  place,
}: InPersonRowsProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <>
      <IconRow icon="mapMarker" onPress={onPressPlace}>
        {place ? (
          <>
            <Text>{place.name}</Text>
            {place.address !== place.name && <Text>{place.address}</Text>}
            <Text>{getCityDistanceText(place)}</Text>
          </>
        ) : (
          <Text style={themed("missing")}>Add location</Text>
        )}
      </IconRow>
      <TextRow
        icon="map"
        label="Directions and notes"
        onChange={(text) => onChange({ directions: text })}
        value={directions}
      />
      <IconRow icon="person" onPress={onPressCapacity}>
        <LabeledValue label="Capacity">
          <Text>{hasLimitedCapacity ? `${capacity ?? ""} people` : "Unlimited"}</Text>
        </LabeledValue>
      </IconRow>
    </>
  );
};

/** The line between the details of one scheduled class and its description, which comes from the template. */
export const SectionDivider = () => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("sectionLine")} />;
};

type DescriptionRowsProps = {
  description: string;
  equipmentNeeded: string;
  /**
   * Each call contains only the field that was edited, such as `{ description: "Bring water" }`.
   * The caller must merge it into the other values, and not read an absent field as cleared.
   */
  onChange: (change: { description?: string; equipmentNeeded?: string }) => void;
  onPressSkillLevel: () => void;
  skillLevel?: string | null;
};

/** The rows that describe a class: description, equipment and skill level. */
export const DescriptionRows = ({
  description,
  equipmentNeeded,
  onChange,
  onPressSkillLevel,
  skillLevel,
}: DescriptionRowsProps) => (
  <>
    <TextRow
      icon="text"
      label="Add description"
      onChange={(text) => onChange({ description: text })}
      value={description}
    />
    <TextRow
      icon="weights"
      label="Add equipment needed"
      onChange={(text) => onChange({ equipmentNeeded: text })}
      value={equipmentNeeded}
    />
    <IconRow icon="muscle" onPress={onPressSkillLevel}>
      <Text>{getSkillLevel(skillLevel)}</Text>
    </IconRow>
  </>
);
