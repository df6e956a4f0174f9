import { settings } from "@quorvale/device";
import { generateOpenURL } from "../../utilities/device";
import { appendQueryParams } from "../../utilities/urls";

/** Hands a place over to the phone's maps. */
export const generateOpenLocationInMapsApp = ({
  latitude,
  longitude,
  placeId,
}: {
  latitude: number;
  longitude: number;
  /** The map's own name for the place, so that it shows more than a point. */
  placeId?: string | null;
}) =>
  generateOpenURL({
    url: appendQueryParams({
      url: settings.MAP_SEARCH_URL,
      params: {
        api: 1,
        query: `${latitude},${longitude}`,
        ...(placeId != null && { query_place_id: placeId }),
      },
    }),
  });
