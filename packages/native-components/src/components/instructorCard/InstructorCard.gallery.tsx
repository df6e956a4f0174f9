import { View } from "react-native";
import { FollowButton } from "../followButton/FollowButton";
import { InstructorCard } from "./InstructorCard";

const instructor = {
  id: 1,
  activities: ["Yoga", "Pilates", "Barre", "Stretching", "Meditation"].map((name, id) => ({ id, name })),
  approvedTime: null,
  isFavorite: false,
  onPress: () => {},
  rating: 4.5,
  ratingTotal: 12,
  subscribersTotal: 1,
  urlSlug: "anna",
  user: {
    id: 1,
    firstname: "Anna",
    lastname: "Berg",
    location: { id: 1, city: "Washington", state: "DC" },
    photo: null,
  },
};

const withLongNames = {
  ...instructor,
  activities: [{ id: 1, name: "Strength and Conditioning" }],
  user: { ...instructor.user, firstname: "Maximiliana-Henriette", lastname: null },
};

const row = { flexDirection: "row" } as const;

export const states = {
  "in a rail": (
    <View style={row}>
      <InstructorCard {...instructor} />
      <InstructorCard {...withLongNames} showLocation />
    </View>
  ),
  compact: (
    <View style={row}>
      <InstructorCard {...instructor} mode="compact" />
      <InstructorCard {...withLongNames} mode="compact" />
    </View>
  ),
  "in a list": (
    <InstructorCard
      {...instructor}
      followButton={<FollowButton isFavorite={false} onPress={() => {}} size="CONDENSED" />}
      mode="vertical"
      style={{ paddingVertical: 16 }}
    />
  ),
};
