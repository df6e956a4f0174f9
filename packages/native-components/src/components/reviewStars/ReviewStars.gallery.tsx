import { useState } from "react";
import { ReviewStars } from ".";

const Choice = (look: { isFilled?: boolean; size: number }) => {
  const [rating, setRating] = useState(3);
  return <ReviewStars {...look} aria-label="Rating" onPress={setRating} rating={rating} />;
};

export const states = {
  "a rating between whole stars": <ReviewStars rating={3.7} size={14} />,
  "lit stars only": <ReviewStars hidesUnlit rating={3} size={14} />,
  choice: <Choice size={40} />,
  "choice of filled stars": <Choice isFilled size={32} />,
};
