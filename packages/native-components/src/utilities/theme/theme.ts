import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { type ResolvedTheme, THEMES, type Theme } from "./themes";
import { type ColorToken, type NumberToken, THEME_VALUES } from "./tokens";

type Style = Partial<TextStyle & ImageStyle>;
type ColorName = "color" | `${string}Color`;
type FixedColor = `#${string}` | `rgb${string}` | "transparent";

/**
 * A style whose colors and sizes can be tokens. A token is the name of a value that depends on the theme,
 * such as "border". TypeScript reports misspelled tokens.
 */
type TemplateStyle = {
  readonly [Name in keyof Style]: Name extends ColorName
    ? ColorToken | FixedColor
    : Style[Name] | (number extends Style[Name] ? NumberToken : never);
};
type Template = { readonly [styleName: string]: TemplateStyle };

type FromTemplate<Styles> = {
  readonly [StyleName in keyof Styles]: {
    readonly [Name in keyof Styles[StyleName]]: Name extends ColorName
      ? string
      : Styles[StyleName][Name] extends NumberToken
        ? number
        : Styles[StyleName][Name];
  };
};

type Sheet = { readonly [styleName: string]: object };

/** The styles of a widget or screen. `main` contains those that are the same in both themes. */
export type Stylesheets = { readonly dark?: Sheet; readonly light?: Sheet; readonly main: Sheet };

type SheetsOf<Sheets> = NonNullable<Sheets[keyof Sheets]>;
export type StyleKey<Sheets> =
  SheetsOf<Sheets> extends infer One ? (One extends unknown ? keyof One : never) : never;
type StyleOf<Sheets, Key> =
  SheetsOf<Sheets> extends infer One ? (One extends unknown ? One[keyof One & Key] : never) : never;

type Absent = false | null | undefined;
export type StyleKeys<Key> = Key | Absent | readonly (Key | Absent)[];

type GetThemeStylesOptions<Sheets, Key, Custom> = {
  styleKeys: StyleKeys<Key>;
  stylesheets: Sheets;
  theme?: Theme | null;
  /** The style that the caller of a widget has passed. It overrides all other styles. */
  custom?: StyleProp<Custom>;
};

const toList = <Key>(keys: StyleKeys<Key>) =>
  (Array.isArray(keys) ? keys : [keys]) as readonly (Key | Absent)[];

/**
 * Returns the key of a theme in `Stylesheets`. The key "system" has no styles, so a view with the theme
 * "SYSTEM" only gets its `main` styles.
 */
export const getThemeKey = (theme?: string | null): keyof typeof THEMES => {
  if (theme === THEMES.dark) return "dark";
  return theme === THEMES.light ? "light" : "system";
};

/**
 * Returns the styles of an element. Later styles override earlier ones. First come the `main` styles of all
 * `styleKeys`, then all their styles for the current theme, and last the caller's own style.
 */
export const getThemeStyles = <
  const Sheets extends Stylesheets,
  const Key extends StyleKey<Sheets>,
  Custom = never,
>({
  styleKeys,
  stylesheets,
  theme,
  custom,
}: GetThemeStylesOptions<Sheets, Key, Custom>): StyleProp<StyleOf<Sheets, Key> | NoInfer<Custom>> => {
  const keys = toList(styleKeys);
  const sheets: { readonly [name: string]: Sheet | undefined } = stylesheets;
  const styles: unknown[] = [];
  for (const sheet of [sheets.main, sheets[getThemeKey(theme)]]) {
    for (const key of keys) {
      const style = key && sheet?.[key as string];
      if (style) styles.push(style);
    }
  }
  if (custom) styles.push(custom);
  return (styles.length === 1 ? styles[0] : styles) as StyleProp<StyleOf<Sheets, Key> | Custom>;
};

const getTokenValue = (key: unknown, theme?: string | null): unknown => {
  if (typeof key !== "string") return undefined;
  let value: unknown = (THEME_VALUES as Record<string, unknown>)[theme ?? ""];
  for (const name of key.split(".")) value = (value as Record<string, unknown> | undefined)?.[name];
  return value;
};

/**
 * Returns the value of a token in the given theme. Only needed for properties that aren't part of a style.
 */
export const getThemeValue = <Token extends ColorToken | NumberToken>({
  key,
  theme,
}: {
  key: Token;
  theme?: Theme | null;
}) => getTokenValue(key, theme) as (Token extends ColorToken ? string : number) | undefined;

/**
 * Returns the color of a token in the given theme. Only needed for properties that aren't part of a style,
 * such as the `color` of an icon.
 */
export const getThemeColor = ({
  key,
  theme,
}: {
  key: ColorToken;
  theme?: Theme | null;
}): string | undefined => getThemeValue({ key, theme });

/** Returns a copy of the styles in which all tokens are replaced by their values in the given theme. */
export const fromTemplate = <const Styles extends Template>({
  template,
  theme,
}: {
  template: Styles;
  theme: ResolvedTheme;
}): FromTemplate<Styles> =>
  Object.fromEntries(
    Object.entries(template).map(([styleName, style]) => [
      styleName,
      Object.fromEntries(
        Object.entries(style).map(([name, value]) => [name, getTokenValue(value, theme) ?? value]),
      ),
    ]),
  ) as FromTemplate<Styles>;

const createSheet = <Styles extends object>(styles: Styles): Styles =>
  StyleSheet.create(styles as Record<string, TextStyle>) as Styles;

const once = <Value>(create: () => Value) => {
  let value: Value | undefined;
  return (): Value => {
    value ??= create();
    return value;
  };
};

/**
 * Creates the styles of a widget or screen. `template` contains the styles that depend on the theme, and
 * fixed values that have to override them. `main` contains all other styles.
 *
 * The styles are only created when a component first renders with them. The app loads many more widgets than
 * it renders, so this makes its start faster.
 */
export const createStylesheets = <
  const Styles extends Template,
  const Main extends { readonly [styleName: string]: Style },
>({
  template,
  main,
}: {
  template: Styles;
  main: Main;
}) => {
  const getDarkSheet = once(() => createSheet(fromTemplate({ template, theme: THEMES.dark })));
  const getLightSheet = once(() => createSheet(fromTemplate({ template, theme: THEMES.light })));
  const getMainSheet = once(() => createSheet(main));
  return {
    get dark() {
      return getDarkSheet();
    },
    get light() {
      return getLightSheet();
    },
    get main() {
      return getMainSheet();
    },
  };
};

/**
 * Creates the `style` function of a pressable view. While the user presses the view, it also has the styles
 * of `pressedStyleKeys`.
 */
export const generateGetPressedThemeStyles =
  <const Sheets extends Stylesheets, const Key extends StyleKey<Sheets>, Custom = never>({
    pressedStyleKeys,
    styleKeys,
    ...options
  }: Omit<GetThemeStylesOptions<Sheets, Key, Custom>, "styleKeys"> & {
    styleKeys?: StyleKeys<Key>;
    pressedStyleKeys?: StyleKeys<Key>;
  }) =>
  ({ pressed }: { pressed: boolean }) =>
    getThemeStyles({
      ...options,
      styleKeys: [...toList(styleKeys), ...(pressed ? toList(pressedStyleKeys) : [])],
    });
