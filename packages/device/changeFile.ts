type File = { modResults: { contents: string } };

/**
 * Changes a place in a generated file, also where it has been changed before. Without that place there is no project:
 * on a phone nobody would know what is missing.
 */
export const change =
  (place: RegExp, changed: string) =>
  <Project extends File>(project: Project): Project => {
    const { contents } = project.modResults;
    if (!place.test(contents)) throw new Error(`The generated project has nothing like ${place}`);
    project.modResults.contents = contents.replace(place, () => changed);
    return project;
  };
