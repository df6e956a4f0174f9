/*
 * Lays out the venues as a filtered list of vertical gym cards. It holds no state, because the
 * caller passes in the gyms, the selected distance and the loading flags.
 */
import { FilteredList } from "../../components/filteredList";
import { GymCard, type GymCardGym } from "../../components/gymCard";
import { CLEARED_FILTERS, DistanceFilter, ListFilters } from "../../components/listFilters";
import { ScreenFrame } from "../../components/screenFrame";
import { SCREEN_PADDING } from "../../utilities/platform";

type VenuesProps = {
  /**
   * Comes from the route's parameters, so it is missing until a distance is chosen.
   */
  distance: number | null | undefined;
  hasFailed: boolean;
  isLoading: boolean;
  /**
   * Passed on to the list as they are, so the caller has to sort them.
   */
  venues: readonly GymCardGym[];
};

export const Venues = ({ distance, hasFailed, isLoading, venues }: VenuesProps) => (
  <ScreenFrame backupRouteName="Explore" title="Venues">
    <FilteredList
      clearedFilters={CLEARED_FILTERS}
      data={venues}
      filters={
        <ListFilters>
          <DistanceFilter distance={distance} />
        </ListFilters>
      }
      hasFailed={hasFailed}
      isLoading={isLoading}
      placeholderHeight={GymCard.DIMENSIONS.vertical.height - SCREEN_PADDING}
      renderItem={({ item }) => <GymCard {...item} mode="vertical" />}
      rowHeight={GymCard.DIMENSIONS.vertical.height}
    />
  </ScreenFrame>
);
