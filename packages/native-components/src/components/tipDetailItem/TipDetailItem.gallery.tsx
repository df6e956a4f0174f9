import { TipDetailItem } from "./TipDetailItem";

const onPress = () => {};
const user = { id: 1, firstname: "Anna", lastname: "Berg", photo: null };

export const isFullWidth = true;

export const states = {
  "with a comment": (
    <TipDetailItem
      amount={12.5}
      comment="I could hardly walk the next day, and I’ll be back on Thursday with my sister and two friends"
      onPressAvatar={onPress}
      onPressMessage={onPress}
      user={user}
    />
  ),
  "amount only": <TipDetailItem amount={5} comment="" user={user} />,
};
