import { Review } from "./Review";

const createdTime = 1_614_945_600;
const user = { id: 1, firstname: "Anna", lastname: "Berg" };

export const states = {
  "with a comment": (
    <Review
      comment="Clean, friendly, and never too full. I come here before work, and the showers are warm."
      createdTime={createdTime}
      rating={4}
      user={user}
    />
  ),
  "stars only": <Review comment="" createdTime={createdTime} rating={1} user={user} />,
};
