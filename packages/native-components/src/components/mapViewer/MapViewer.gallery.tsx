import { MapViewer } from ".";

export const states = {
  plain: <MapViewer id="park" label="Meridian Hill Park" latitude={38.9213} longitude={-77.0357} />,
};
