/** The library's manifest names a type file that it doesn't have. Its types lie here. */
declare module "@api.video/react-native-livestream" {
  export * from "@api.video/react-native-livestream/lib/typescript";
}
