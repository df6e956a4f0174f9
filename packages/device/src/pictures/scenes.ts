/**
 * Colors of a picture from the simulated phone's camera or photo library. The picture shows a sky above a
 * hill. If there is a `shirt`, a person stands in front.
 */
export type Scene = { sky: string; hill: string; shirt?: string };

export type PictureSize = { width: number; height: number };

const swayAnimation = `<animateTransform attributeName="transform" type="translate" values="0 0;8 4;0 0;-8 4;0 0"
  dur="5s" repeatCount="indefinite"/>`;

const getPersonSvg = (shirtColor: string) => `<g>${swayAnimation}
  <path d="M60 400v-40q0-90 90-100h100q90 10 90 100v40z" fill="${shirtColor}"/>
  <path d="M172 220h56v50q-28 24-56 0z" fill="#c98f6b"/>
  <ellipse cx="200" cy="165" rx="62" ry="76" fill="#dca27d"/>
  <path d="M136 160q-6-90 64-90t64 90q-20-40-64-42t-64 42z" fill="#4a3226"/>
  <circle cx="178" cy="168" r="6"/><circle cx="222" cy="168" r="6"/>
  <path d="M176 202q24 20 48 0" fill="none" stroke="#8a4b38" stroke-width="5" stroke-linecap="round"/>
</g>`;

/** Returns the data URL of an animated image of the scene, which moves like a camera's live picture. */
export const getSceneImageUrl = ({ sky, hill, shirt }: Scene, { width, height }: PictureSize): string => {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    viewBox="0 0 400 400" preserveAspectRatio="xMidYMax meet">
    <path d="M-800-800h2000v2000h-2000z" fill="${sky}"/>
    <circle cx="310" cy="90" r="34" fill="#fff3c4">${shirt ? "" : swayAnimation}</circle>
    <path d="M-800 1200V300Q100 220 200 300T1200 260v940z" fill="${hill}"/>
    ${shirt ? getPersonSvg(shirt) : ""}
  </svg>`;
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
};
