import { settings } from "@quorvale/device";
import { generateOpenURL } from "../../utilities/device";
import { appendQueryParams } from "../../utilities/urls";

/** Returns a handler that opens a place in the phone's maps app. */
export const generateOpenLocationInMapsApp = ({
  latitude,
  longitude,
  placeId,
}: {
  latitude: number;
  longitude: number;
  /** The place's id in the maps app. Without an id, the maps app only shows a point. */
  placeId?: string | null;
}) =>
  generateOpenURL({
    opensInSameTab: true,
    url: appendQueryParams({
      url: settings.MAP_SEARCH_URL,
      params: {
        api: 1,
        query: `${latitude},${longitude}`,
        ...(placeId != null && { query_place_id: placeId }),
      },
    }),
  });
