type FunctionEntry<Args> =
  | { readonly func: () => unknown; readonly args?: undefined }
  | { readonly func: (args: Args) => unknown; readonly args: Args };

/**
 * Creates a handler that calls several functions one after the other, each with its own argument. It doesn't
 * wait for async functions.
 */
export const generateFunctions =
  <ArgsList extends unknown[]>(
    entries: readonly [...{ [Index in keyof ArgsList]: FunctionEntry<ArgsList[Index]> }],
  ) =>
  (): void => {
    for (const { func, args } of entries) {
      if (args === undefined) (func as () => unknown)();
      else func(args);
    }
  };
