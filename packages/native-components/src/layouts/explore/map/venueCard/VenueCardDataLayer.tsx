/*
 * Loads the selected venue and slides its card in, up or out. The incoming `id` controls whether
 * the card is visible, while `shownId` controls which venue is loaded and opened, so the two
 * differ during the slide out.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useRetainedData } from "../../../../hooks/useRetainedData";
import { navigateTo } from "../../../../utilities/navigation";
import { gymQuery } from "../ExploreMap.operations";
import { CARD_BOTTOM, CARD_HEIGHT, PANEL_HEIGHT } from "../ExploreMap.styles";
import { SlidingPanel } from "../SlidingPanel";
import { VenueCard } from "./VenueCard";

type VenueCardDataLayerProps = {
  closeMap: () => void;
  /** The venue that is selected on the map, if any. */
  id: number | null;
  isFilterOpen: boolean;
};

export const VenueCardDataLayer = ({ closeMap, id, isFilterOpen }: VenueCardDataLayerProps) => {
  const navigation = useNavigation();
  // Keeps the last venue on the card while the card slides out.
  const [shownId, setShownId] = useState(id);
  if (id !== null && id !== shownId) setShownId(id);
  // Nothing is requested until a first venue has been selected.
  const { data, loading } = useQuery(gymQuery, shownId === null ? skipToken : { variables: { id: shownId } });
  const { retained: gym, ...state } = useRetainedData(data?.gym, { filters: `${shownId}`, loading });
  const goToGym = () => {
    // If the map stayed open, it would reappear when the user returned to this screen.
    closeMap();
    if (shownId !== null) navigateTo({ navigation, params: { gymId: shownId }, routeName: "VenueProfile" });
  };
  // With the filter open, the card rests at 270 + 17 = 287, which is 17 points above the panel.
  const openBottom = isFilterOpen ? PANEL_HEIGHT + 17 : CARD_BOTTOM;
  return (
    <SlidingPanel bottom={id === null ? null : openBottom} height={CARD_HEIGHT}>
      <VenueCard {...state} goToGym={goToGym} gym={gym} />
    </SlidingPanel>
  );
};
