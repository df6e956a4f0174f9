/** The loader of chunks has no types of its own, nor does anything take something from it. */
declare module "expo/build/async-require";
