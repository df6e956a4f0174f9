/*
 * Attaches the map of icon names to the component, as `Icon.NAMES`.
 */
import { Icon as IconView } from "./Icon";
import { NAMES } from "./Icon.utils";

export type { IconProps } from "./Icon";
export type { IconName } from "./Icon.utils";

export const Icon = Object.assign(IconView, { NAMES });
