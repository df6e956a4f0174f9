/**
 * The library's package.json refers to a type file that doesn't exist. The types are in its folder
 * `lib/typescript` instead.
 */
declare module "@api.video/react-native-livestream" {
  export * from "@api.video/react-native-livestream/lib/typescript";
}
