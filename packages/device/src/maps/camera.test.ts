/*
 * Checks the camera arithmetic through pixel offsets: a camera is built for one fixed region, and
 * the tests measure where the region's north-east corner lands relative to the middle of the map.
 */
import { getCameraAfterDrag, getCameraForRegion, getPointOffset } from "./camera";

const region = { latitude: 60, longitude: 10, latitudeDelta: 0.2, longitudeDelta: 0.2 };
const northEast = { latitude: 60.1, longitude: 10.1 };

// The tighter side sets the scale. At 100 by 400, the width allows 100 / (0.2 * 0.5) = 1000 pixels
// per degree of latitude and the height 2000, so 1000 wins.
test.each([
  // At 60 degrees north, a degree of longitude is half as long as a degree of latitude.
  ["tall", { width: 100, height: 400 }, { x: 50, y: -100 }],
  ["wide", { width: 400, height: 100 }, { x: 25, y: -50 }],
])("a %s map shows the whole region", (_shape, size, corner) => {
  const { x, y } = getPointOffset(northEast, getCameraForRegion(region, size));
  expect([x, y]).toEqual([expect.closeTo(corner.x), expect.closeTo(corner.y)]);
});

test("dragging the map moves its points", () => {
  const camera = getCameraForRegion(region, { width: 100, height: 400 });
  const { x, y } = getPointOffset(northEast, getCameraAfterDrag(camera, 30, -20));
  // The corner starts at (50, -100), and the drag of (30, -20) is added to that.
  expect([x, y]).toEqual([expect.closeTo(80), expect.closeTo(-120)]);
});
