/*
 * Draws the full-screen map and layers its controls on top: close button, load error, filter
 * button, venue card and filter panel. It keeps no selection or filter state; these come in as
 * props, and presses go back out through the callbacks. Later children are drawn over earlier
 * ones, so the map has to come first and the filter panel last.
 */
import { MapView, SystemBars } from "@quorvale/device";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CloseButton } from "../../../components/closeButton";
import { LoadError } from "../../../components/loadError";
import { DEFAULT_MAP_SPAN } from "../../../components/mapViewer";
import { FullScreenModal } from "../../../components/modalBase";
import { useThemeStyles } from "../../../hooks/useTheme";
import { topPadding } from "../../../utilities/safeArea";
import type { MapGym } from "./ExploreMap.operations";
import { stylesheets } from "./ExploreMap.styles";
import { FilterButton } from "./FilterButton";
import { FilterPanel } from "./FilterPanel";
import marker from "./pictures/marker.png";
import selectedMarker from "./pictures/markerSelected.png";
import { VenueCard } from "./venueCard";

type ExploreMapProps = {
  closeFilter: () => void;
  closeMap: () => void;
  filtersCount: number;
  gyms: readonly MapGym[];
  /**
   * Adds an error box over the map; the map and the markers in `gyms` are still drawn.
   */
  hasFailed: boolean;
  isFilterOpen: boolean;
  openFilter: () => void;
  /** The user's position. */
  position: { latitude: number; longitude: number };
  /**
   * Null when no venue is selected. It decides the marker picture, the card and the height of the
   * filter button.
   */
  selectedGymId: number | null;
  selectGym: (id: number) => void;
};

export const ExploreMap = ({
  closeFilter,
  closeMap,
  filtersCount,
  gyms,
  hasFailed,
  isFilterOpen,
  openFilter,
  position,
  selectedGymId,
  selectGym,
}: ExploreMapProps) => {
  const themed = useThemeStyles(stylesheets);
  // The close button stays at least 50 points from the top: a `topPadding` of 20 gives 50, and one
  // of 59 gives 59.
  const insets = useSafeAreaInsets();
  // Returning an empty array from `flatMap` drops a venue that lacks a coordinate. The check is
  // against null and not for falsy values, because 0 is a valid latitude and longitude.
  const markers = gyms.flatMap(({ id, latitude, longitude, name }) =>
    latitude == null || longitude == null
      ? []
      : {
          id,
          image: id === selectedGymId ? selectedMarker : marker,
          label: name ?? "Venue",
          latitude,
          longitude,
          // The parent toggles the selection, so pressing the selected marker again clears it.
          onPress: () => selectGym(id),
        },
  );
  // A close request, such as Android's back button, closes an open filter panel first. The next
  // request then closes the map. The close button skips that step and always closes the map.
  return (
    <FullScreenModal
      animationType="slide"
      aria-label="Map"
      onRequestClose={isFilterOpen ? closeFilter : closeMap}
    >
      <View style={themed("modal")}>
        {/* The map uses the phone's theme, which can differ from the app's. The status bar has to match the
            map. */}
        <SystemBars content="auto" />
        <MapView
          initialRegion={{ ...position, ...DEFAULT_MAP_SPAN }}
          markers={markers}
          showsUserLocation
          style={StyleSheet.absoluteFill}
        />
        <CloseButton
          iconStyle={stylesheets.main.closeIcon}
          onPress={closeMap}
          style={[stylesheets.main.closeButton, { top: Math.max(topPadding({ insets }), 50) }]}
        />
        {hasFailed && (
          <View style={themed("loadError")}>
            <LoadError isSmall />
          </View>
        )}
        {!isFilterOpen && (
          <FilterButton
            filtersCount={filtersCount}
            isAboveCard={selectedGymId !== null}
            openFilter={openFilter}
          />
        )}
        <VenueCard closeMap={closeMap} id={selectedGymId} isFilterOpen={isFilterOpen} />
        <FilterPanel closeFilter={closeFilter} isOpen={isFilterOpen} />
      </View>
    </FullScreenModal>
  );
};
