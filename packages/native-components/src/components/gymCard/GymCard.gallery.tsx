import { View } from "react-native";
import { GymCard } from "./GymCard";

const gym = {
  id: 1,
  backgroundImage: null,
  businessHours: {
    isAlwaysOpen: true,
    fridayHours: null,
    mondayHours: null,
    saturdayHours: null,
    sundayHours: null,
    thursdayHours: null,
    tuesdayHours: null,
    wednesdayHours: null,
  },
  city: "Washington",
  distance: 1.2,
  isElite: true,
  isFavorite: false,
  isOpen: true,
  name: "Harbour Yoga",
  rating: 4.5,
  ratingTotal: 12,
  selectGym: () => {},
  toggleFavorite: () => {},
};

const longName = "The House of Movement, Breath and Strength on the Harbour";

export const states = {
  "in a rail": (
    <View style={{ flexDirection: "row" }}>
      <GymCard {...gym} mode="horizontal" />
      <GymCard {...gym} distance={null} isFavorite isOpen={false} mode="horizontal" name={longName} />
    </View>
  ),
  compact: (
    <View style={{ flexDirection: "row" }}>
      <GymCard {...gym} mode="compact" />
      <GymCard {...gym} mode="compact" name={longName} />
    </View>
  ),
  "in a list": <GymCard {...gym} mode="vertical" />,
};
