/*
 * Builds the colors and sizes of the dark and the light theme from one table, once, when the
 * module loads. TOKENS keeps the two values of an entry side by side. pickThemeValues walks the
 * table once per theme and keeps one half of each pair, and THEME_VALUES stores the two results
 * under the names of the themes. The exported types are derived from the same table, so a new
 * entry appears in the values and in ColorToken or NumberToken without a second edit.
 */
import { colors, hexToRgba } from "@quorvale/colors";
import { THEMES } from "./themes";

/**
 * The opaque base for white(). A change here also changes the semi-transparent whites in the
 * table, because they are computed from it.
 */
const WHITE = colors.white[900];
const BLACK = colors.black[900];
/**
 * A second dark color beside BLACK, taken from another entry of the same palette. The light theme
 * uses it for `text`, while `text100` uses BLACK, so the two aren't interchangeable.
 */
const INK = colors.black[600];
/**
 * The palette keys are numbers, so destructuring has to rename them to get usable constants.
 */
const { 600: PINK } = colors.pink;
const { 600: DEEP_BLUE, 900: BLUE } = colors.blue;

/**
 * The opacity is a fraction, so 0.05 means 5%. The first argument has to be a hex color. Values
 * such as "transparent" go into the table directly instead.
 */
const withOpacity = (hex: string, opacity: number) => hexToRgba({ hex, opacity });
/**
 * These shorthands have to stand above DISABLED_TEXT and TOKENS, which call them while the module
 * loads. A `const` can't be used before its line has run.
 */
const white = (opacity: number) => withOpacity(WHITE, opacity);
const black = (opacity: number) => withOpacity(BLACK, opacity);
const ink = (opacity: number) => withOpacity(INK, opacity);

/**
 * The color of disabled text. It has to be readable, because the text often explains why a control is
 * disabled.
 */
const DISABLED_TEXT: [string, string] = [white(0.5), black(0.55)];

/**
 * All values that depend on the theme. Each entry contains the value for the dark theme, followed by the
 * value for the light theme.
 */
const TOKENS = {
  background: [BLACK, WHITE],
  border: [white(0.2), black(0.05)],
  bottomButtonsBackground: [BLACK, WHITE],
  contentBackground: [BLACK, WHITE],
  header: ["transparent", "transparent"],
  invertedBackground: [WHITE, BLACK],
  linkText: [BLUE, BLUE],
  overlay: [white(0.2), black(0.2)],
  sectionBorder: [white(0.2), black(0.05)],
  sectionBorderWidth: [12, 12],
  sectionListHeaderBackground: ["#1A1A1A", "#F3F3F3"],
  sectionListHeaderText: [white(0.5), black(0.5)],
  text: [WHITE, INK],
  // The numbers in the names only say which text is stronger. They aren't the opacities.
  text0: [white(0.1), black(0.05)],
  text25: [white(0.25), black(0.1)],
  text50: [white(0.5), black(0.25)],
  text75: [white(0.8), black(0.5)],
  text100: [WHITE, BLACK],
  components: {
    actionButton: {
      disabledIconColor: [white(0.25), black(0.1)],
      disabledTextColor: [white(0.5), black(0.5)],
      pressedBackgroundColor: [white(0.1), black(0.05)],
      pressedTextColor: [WHITE, INK],
      textColor: [white(0.8), black(0.5)],
    },
    backButton: {
      background: ["transparent", WHITE],
      borderColor: [white(0.4), black(0.1)],
      borderWidth: [1, 1],
      icon: [WHITE, INK],
      overlay: [black(0.5), black(0.5)],
      overlayIcon: [WHITE, WHITE],
    },
    button: {
      transparentBorder: [white(0.25), black(0.1)],
      whitePinkBorder: [WHITE, PINK],
    },
    checkin: {
      selectedClassBtnBackground: [BLUE, BLUE],
      selectedClassBtnIcon: [WHITE, WHITE],
    },
    classCard: { nameText: [white(0.75), black(0.6)] },
    closeButton: { borderColor: [white(0.25), black(0.1)] },
    contact: {
      selectBtnBackground: [BLUE, BLUE],
      selectBtnBorder: [WHITE, BLACK],
      selectBtnIcon: [WHITE, WHITE],
    },
    containedButton: {
      disabledBackgroundColor: [white(0.25), black(0.1)],
      disabledTextColor: [white(0.6), black(0.6)],
    },
    feedItem: {
      activeDot: [white(0.8), black(0.8)],
      commentCount: [WHITE, black(0.5)],
      commentsBackground: [white(0.1), "transparent"],
      commentsDivider: ["transparent", black(0.05)],
      commentsDividerHeight: [0, 1],
      dateText: [white(0.8), black(0.5)],
      dot: [white(0.25), black(0.25)],
      mood: [WHITE, INK],
    },
    field: { placeholder: [white(0.4), black(0.25)] },
    gymCard: {
      loadingBackground: [white(0.1), black(0.1)],
      subtitle: [white(0.8), black(0.5)],
      tagBackground: [white(0.1), black(0.05)],
      tagBorder: ["transparent", "transparent"],
      tagBorderWidth: [0, 0],
    },
    iconButton: {
      containedBackground: [white(0.1), black(0.05)],
      containedDisabledIconColor: [INK, WHITE],
      containedPressedBackground: [white(0.35), black(0.25)],
      outlinedBorderColor: [white(0.25), black(0.1)],
      outlinedDisabledIconColor: [white(0.25), black(0.1)],
      outlinedPressedBackground: [white(0.1), black(0.05)],
      outlinedPressedBorderColor: [white(0.35), black(0.25)],
      standardDisabledIconColor: [white(0.25), black(0.1)],
      standardPressedBackground: [white(0.1), black(0.05)],
    },
    listItem: {
      metaText: [white(0.8), black(0.5)],
      rightIcon: [white(0.8), black(0.5)],
      secondaryText: [white(0.8), black(0.5)],
    },
    liveStream: { grayText: [white(0.75), black(0.6)] },
    messageField: { background: [white(0.2), black(0.05)], border: [white(0.1), black(0.1)] },
    outlinedButton: {
      disabledBorderColor: [white(0.25), black(0.1)],
      disabledTextColor: DISABLED_TEXT,
    },
    pill: { background: [white(0.1), black(0.05)] },
    ratingText: { text: [white(0.8), black(0.5)] },
    reviewStar: { inactive: [white(0.25), black(0.25)] },
    search: {
      clearBtnBackground: ["transparent", WHITE],
      clearBtnBorder: [white(0.1), black(0.1)],
      clearBtnBorderWidth: [1, 1],
      clearBtnIcon: [WHITE, INK],
      disabledPlaceholder: [white(0.25), black(0.25)],
      innerBackground: [white(0.1), black(0.05)],
      innerBorder: [white(0.2), black(0.05)],
      innerBorderWidth: [1, 1],
      placeholder: [white(0.5), black(0.5)],
    },
    tabBar: {
      background: [BLACK, WHITE],
      icon: [white(0.5), ink(0.5)],
      iconActive: [white(0.8), INK],
      text: [white(0.5), ink(0.5)],
      textActive: [white(0.8), INK],
    },
    textButton: {
      disabledTextColor: DISABLED_TEXT,
      pressedBackgroundColor: [white(0.1), black(0.05)],
      pressedTextColor: [INK, undefined],
    },
  },
  screens: {
    activityDetails: {
      moodBorder: [white(0.25), black(0.1)],
      moodSelectedBackground: [WHITE, BLUE],
    },
    buddyPasses: { countRemainingBackground: [white(0.2), black(0.05)] },
    createEvent: {
      datePickerBackground: [BLACK, WHITE],
      datePickerDoneText: [WHITE, BLACK],
      sectionTitle: [white(0.8), black(0.5)],
    },
    eventProfile: {
      bottomButtonsBackground: ["transparent", "transparent"],
      bottomButtonsBorder: [white(0.1), black(0.1)],
      bottomButtonsBorderWidth: [1, 1],
      desktopInstructorsBackground: ["rgba(255,255,255,0.10)", "rgba(82,78,94,0.06)"],
    },
    explore: {
      filterBorder: [white(0.5), black(0.25)],
      filterSelectedBackground: [DEEP_BLUE, withOpacity(DEEP_BLUE, 0.12)],
      filterSelectedBorder: [BLUE, BLUE],
      filterSelectedBorderWidth: [0, 1],
      filterSelectedText: [WHITE, DEEP_BLUE],
      filterSeparator: [white(0.25), withOpacity("#0490C7", 0.25)],
      filterText: [WHITE, INK],
      locationIcon: [BLUE, BLUE],
      quickPickIcon: [white(0.5), ink(0.5)],
      quickPickSelectedBackground: [withOpacity(DEEP_BLUE, 0.25), "#DFEFF5"],
      quickPickSelectedIcon: [BLUE, BLUE],
      quickPickSelectedText: [BLUE, BLUE],
      quickPickText: [white(0.5), ink(0.5)],
    },
    home: {
      tabsBottomBorder: [white(0.25), black(0.1)],
      tabsBottomBorderWidth: [1, 1],
      tabsTopBorder: ["transparent", "transparent"],
      tabsTopBorderWidth: [0, 0],
    },
    manageQuickPicks: {
      activityBackground: ["transparent", black(0.025)],
      activityBackgroundActive: [BLUE, BLUE],
      activityImage: [white(0.5), INK],
      activityImageActive: [WHITE, WHITE],
      activityText: [white(0.5), INK],
      activityTextActive: [WHITE, WHITE],
    },
    mySchedule: {
      addBtnBackground: ["transparent", WHITE],
      addBtnBorder: [white(0.25), black(0.1)],
      addBtnBorderWidth: [1, 1],
      addBtnIcon: [WHITE, INK],
    },
    notifications: {
      newBackground: ["rgba(4, 143, 199, 0.1)", "rgba(4, 143, 199, 0.1)"],
      normalText: [white(0.8), ink(0.8)],
    },
    payDropInFee: { footnote: [white(0.5), black(0.5)] },
    reviewClass: { starInactive: [white(0.25), black(0.25)] },
    sendBuddyPassToContact: { headerTitleBackground: [white(0.2), black(0.2)] },
    shareActivity: {
      actionButtonBorder: [white(0.25), black(0.1)],
      doneText: [DEEP_BLUE, DEEP_BLUE],
      topBorder: [white(0.1), black(0.1)],
      topBorderWidth: [1, 1],
    },
    themeSettings: { tick: [WHITE, BLACK] },
    updateClassSchedule: {
      addNoteInputBackground: [white(0.25), "#F5F5F5"],
      lockIcon: [white(0.25), ink(0.25)],
    },
    userProfile: {
      createLink: [DEEP_BLUE, DEEP_BLUE],
      groupBoxBackground: ["transparent", "transparent"],
      groupBoxBorder: [white(0.25), black(0.1)],
      groupBoxBorderWidth: [1, 1],
      headerBorder: [white(0.1), black(0.1)],
      headerBorderWidth: [12, 12],
      headerButtonBorder: [white(0.25), black(0.1)],
      headerButtonText: [WHITE, INK],
      joinedIcon: [BLUE, BLUE],
      sectionBackground: [BLACK, WHITE],
    },
    venueProfile: {
      eliteBackground: ["transparent", black(0.05)],
      eliteBorder: [white(0.5), "transparent"],
      eliteBorderWidth: [1, 0],
      eliteText: [WHITE, INK],
    },
  },
} satisfies TokenTable;

/**
 * A pair in the fixed order dark, light, which the positions 0 and 1 in pickThemeValues rely on. A
 * pair holds two colors or two sizes, never one of each, so the dark value alone tells which kind
 * it is. Only a light color may be undefined, which means that the light theme has no value for
 * that name.
 */
type Token = [dark: string, light: string | undefined] | [dark: number, light: number];
/**
 * Groups can be nested to any depth. TOKENS is checked against this type with `satisfies` instead
 * of being declared with it, because a declared type would replace the exact names by `string`,
 * and PathsOf would have no names left to list.
 */
type TokenTable = { [name: string]: Token | TokenTable };

/**
 * The shape of the table after one half of each pair has been picked: the groups stay, and a pair
 * becomes a single value. The type of that value comes from the dark half, which is always
 * defined.
 */
type ThemeValues<Table> = {
  readonly [Name in keyof Table]: Table[Name] extends Token ? Table[Name][0] : ThemeValues<Table[Name]>;
};

/**
 * Lists the dotted paths to the values of one kind as a union of strings. For the group
 * `components`, it descends to `search` and then `placeholder`, and joins the names to
 * "components.search.placeholder". A pair of the other kind gives `never`, which vanishes from the
 * union. A group without a match vanishes too, because a template with `never` in it is itself
 * `never`. So `themeSettings`, which has only a color, adds nothing to NumberToken.
 */
type PathsOf<Table, Kind> = {
  [Name in keyof Table & string]: Table[Name] extends Token
    ? Table[Name][0] extends Kind
      ? Name
      : never
    : `${Name}.${PathsOf<Table[Name], Kind>}`;
}[keyof Table & string];

/** The names of the colors and sizes that depend on the theme, such as "components.search.placeholder". */
export type ColorToken = PathsOf<typeof TOKENS, string>;
/**
 * Holds paths such as "sectionBorderWidth" and "components.search.innerBorderWidth". Keeping them
 * apart from the colors lets the type checker refuse a size where a color is expected.
 */
export type NumberToken = PathsOf<typeof TOKENS, number>;

/**
 * Copies the table recursively with one value per name. `position` is 0 for the dark theme and 1
 * for the light one, and is passed down unchanged, so a result never mixes the themes. The cast is
 * needed because `Object.fromEntries` loses the names of the keys.
 */
const pickThemeValues = <Table extends TokenTable>(table: Table, position: 0 | 1): ThemeValues<Table> =>
  Object.fromEntries(
    Object.entries(table).flatMap(([name, entry]) => {
      // An array is a pair and ends the recursion. Anything else is a group. With position 1,
      // `border` gives black(0.05), while `components` leads to another call.
      const value = Array.isArray(entry) ? entry[position] : pickThemeValues(entry, position);
      // Compares with undefined instead of testing for a falsy value, because 0 is a valid size,
      // as in `tagBorderWidth`. An undefined value drops its key altogether, so the light theme
      // has no `pressedTextColor` for `textButton`. The double brackets are needed because
      // `flatMap` removes one level, which leaves the [name, value] pair that `Object.fromEntries`
      // expects.
      return value === undefined ? [] : [[name, value]];
    }),
  ) as ThemeValues<Table>;

/**
 * The keys are "DARK" and "LIGHT". There is no entry for "SYSTEM", so that setting has to be
 * resolved to one of the two before a lookup. Since both objects are built only once, they keep
 * the same identity for as long as the app runs.
 */
export const THEME_VALUES = {
  [THEMES.dark]: pickThemeValues(TOKENS, 0),
  [THEMES.light]: pickThemeValues(TOKENS, 1),
};
