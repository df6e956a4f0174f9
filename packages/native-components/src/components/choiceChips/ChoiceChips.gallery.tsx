import { useState } from "react";
import { ChoiceChips } from ".";

const LABELS = {
  ATTENDEES: "All attendees (12)",
  TIPS: "Tips only (3)",
  REVIEWS: "Reviews only (5)",
  NO_SHOWS: "No shows (0)",
};

const InteractiveChoiceChips = () => {
  const [chosen, setChosen] = useState("ATTENDEES");
  const choices = Object.entries(LABELS).map(([id, label]) => ({
    id,
    isDisabled: id === "NO_SHOWS",
    isSelected: id === chosen,
    label,
  }));
  return <ChoiceChips choices={choices} onChange={setChosen} />;
};

export const states = {
  "one disabled": <InteractiveChoiceChips />,
  "with a long label": (
    <ChoiceChips
      choices={[{ id: 1, label: "Everyone who has ever taken one of my classes in this city or another" }]}
    />
  ),
};
