const drawRing = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;
const drawHead = (x: number, y: number) => drawRing(x, y, 1.7);

/** The SVG paths of the icons, by the activity's `iconName`. They are drawn in a box of 24 × 24. */
const icons: { readonly [iconName: string]: string | undefined } = {
  aerial: `${drawHead(12, 9)}M5 3H19M8 3V12Q12 21 16 12V3`,
  barre: `${drawHead(9, 4)}M3 12H21M9 8V21M9 9L16 6M9 15L17 18`,
  bootcamp: "M3 20L12 5L21 20ZM12 13V20",
  boxing: "M7 15V8A4 4 0 0 1 11 4H14A4 4 0 0 1 18 8V15ZM8 19H17M7 10H12",
  dance: `${drawRing(6.5, 18, 2.5)}${drawRing(16.5, 16, 2.5)}M9 18V6L19 4V16`,
  groupfitness: `${drawHead(5, 9)}${drawHead(12, 5)}${drawHead(19, 9)}M2 20Q2 14 5 14T8 20M8 17Q8 10 12 10T16 17M16 20Q16 14 19 14T22 20`,
  hiit: "M13 3L6 13H12L11 21L18 11H12Z",
  kickboxing: `${drawHead(8, 4)}M8 8L10 14L21 9M10 14L8 21M8 9L14 11`,
  martialarts: "M3 9H21M3 14H21M10 9V14H14V9M10 14L7 21M14 14L17 21",
  pilates: `${drawHead(4, 15)}M7 18H14L20 7M9 17L15 12`,
  rockclimbing: "M3 19L9 7L13 14L16 10L21 19Z",
  running: `${drawHead(15, 4)}M13 8L10 13L14 16L12 21M10 13L7 17H3M13 8L8 9L6 12M13 8L16 11H19`,
  spin: `${drawRing(6, 16, 4)}${drawRing(18, 16, 4)}M6 16L10 9H16L18 16M10 9L13 16H6M15 5H17L16 9`,
  swimming: `${drawHead(18, 9)}M6 13L12 8L16 13M3 17Q6 14 9 17T15 17T21 17M3 21Q6 18 9 21T15 21T21 21`,
  tennis: `${drawRing(12, 12, 9)}M6 6Q11 12 6 18M18 6Q13 12 18 18`,
  weights: "M4 9V15M7 6V18M7 12H17M17 6V18M20 9V15",
  yoga: `${drawHead(12, 4)}M12 8V14L5 18H19L12 14M12 9L6 14M12 9L18 14`,
  zumba: `${drawRing(12, 12, 3)}M12 3V6M12 18V21M3 12H6M18 12H21M6 6L8 8M16 16L18 18M6 18L8 16M16 8L18 6`,
};

/**
 * Returns an activity's icon as SVG. The background is transparent, because the app colors the icon itself.
 */
export const drawActivityIcon = (path: string): string | null => {
  const icon = icons[/^\/activities\/(\w+)\./.exec(path)?.[1] ?? ""];
  return icon
    ? `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 24 24"><path fill="none" stroke="#000" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" d="${icon}"/></svg>`
    : null;
};
