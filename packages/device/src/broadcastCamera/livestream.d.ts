/** The library's package.json names a type file that doesn't exist. The types are in this folder instead. */
declare module "@api.video/react-native-livestream" {
  export * from "@api.video/react-native-livestream/lib/typescript";
}
