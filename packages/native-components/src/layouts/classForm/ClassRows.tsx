/** The values of a scheduled class, each as a row of the forms that make and change one. */
import type { ComponentProps, ReactNode } from "react";
import { Image, View } from "react-native";
import { IconRow } from "../../components/iconRow";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { getTownText } from "../../utilities/places";
import { getSkillLevel } from "../../utilities/skillLevels";
import type { ClassPlace } from "./ClassRows.fragments";
import { styles } from "./ClassRows.styles";
import { CLASS_FORMAT, getCapacityText } from "./ClassRows.utils";

type RowProps = Pick<ComponentProps<typeof IconRow>, "end" | "onPress">;

/** A name, and at the end of the line what it is. */
export const LabeledValue = ({ children, label }: { children: ReactNode; label: string }) => (
  <View style={styles.line}>
    <Text style={styles.lineStart}>{label}</Text>
    {children}
  </View>
);

type TemplatePhotoProps = {
  classDetail?: {
    readonly instructor?: { readonly user?: { readonly photo?: string | null } | null } | null;
    readonly photo?: string | null;
  } | null;
};

/** The photo of the template, or else that of its instructor. */
export const TemplatePhoto = ({ classDetail }: TemplatePhotoProps) => {
  const uri = classDetail?.photo || classDetail?.instructor?.user?.photo;
  return uri ? <Image source={{ uri }} style={styles.photo} /> : <View style={styles.photo} />;
};

export const FormatRow = ({ format, ...row }: RowProps & { format: string }) =>
  format === CLASS_FORMAT.liveStream ? (
    <IconRow {...row} icon="virtual">
      <Text>Online</Text>
    </IconRow>
  ) : (
    <IconRow {...row} icon="people">
      <Text>In-person</Text>
    </IconRow>
  );

export const PlaceRow = ({ place, ...row }: RowProps & { place?: ClassPlace | null }) => (
  <IconRow {...row} icon="mapMarker">
    {place ? (
      <>
        <Text>{place.name}</Text>
        {place.address !== place.name && <Text>{place.address}</Text>}
        <Text>{getTownText(place)}</Text>
      </>
    ) : (
      <Text style={styles.missing}>Add location</Text>
    )}
  </IconRow>
);

type CapacityRowProps = RowProps & { capacity?: number | null; hasLimitedCapacity: boolean };

export const CapacityRow = ({ capacity, hasLimitedCapacity, ...row }: CapacityRowProps) => (
  <IconRow {...row} icon="person">
    <LabeledValue label="Capacity">
      <Text>{getCapacityText({ capacity, hasLimitedCapacity })}</Text>
    </LabeledValue>
  </IconRow>
);

export const VisibilityRow = ({ isVideoPublic, ...row }: RowProps & { isVideoPublic: boolean }) => (
  <IconRow {...row} icon={isVideoPublic ? "earth" : "earthOff"}>
    <Text>{isVideoPublic ? "Public" : "Unlisted"}</Text>
  </IconRow>
);

export const SkillLevelRow = ({ skillLevel, ...row }: RowProps & { skillLevel?: string | null }) => (
  <IconRow {...row} icon="muscle">
    <Text>{getSkillLevel(skillLevel)}</Text>
  </IconRow>
);

const TEXTS = {
  description: { icon: "text", placeholder: "Add description" },
  directions: { icon: "map", placeholder: "Directions and notes" },
  equipmentNeeded: { icon: "weights", placeholder: "Add equipment needed" },
} as const;

type TextRowProps = {
  name: keyof typeof TEXTS;
  onChange: (text: string) => void;
  value: string | null;
};

/** One of the longer texts about a class. */
export const TextRow = ({ name, onChange, value }: TextRowProps) => {
  const { icon, placeholder } = TEXTS[name];
  return (
    <IconRow icon={icon}>
      <TextInput
        aria-label={placeholder}
        multiline
        numberOfLines={4}
        onChangeText={onChange}
        placeholder={placeholder}
        value={value}
      />
    </IconRow>
  );
};
