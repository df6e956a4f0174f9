/*
 * Sample states of the venue row, which share one gym without a background image and differ only
 * in the length of the name and address.
 */
import { GymItem } from ".";

const gym = {
  id: 1,
  address: "1420 Harbour Street",
  backgroundImage: null,
  city: "Washington",
  name: "Harbour Yoga",
  state: "DC",
};

export const isFullWidth = true;

export const states = {
  plain: <GymItem {...gym} onPress={() => {}} />,
  "with long texts": (
    <GymItem
      {...gym}
      address="The old boat house at the end of the pier, second floor"
      name="The House of Movement, Breath and Strength on the Harbour"
    />
  ),
};
