type QueryParams = Readonly<Record<string, string | number>>;

/**
 * Adds query parameters to a URL. Existing parameters with the same names are replaced, and all others stay.
 */
export const appendQueryParams = <Url extends string | null | undefined>({
  url,
  params,
}: {
  url: Url;
  params: QueryParams;
}): Url | string => {
  if (!url || !URL.canParse(url)) return url;
  const parsedUrl = new URL(url);
  for (const [name, value] of Object.entries(params)) parsedUrl.searchParams.set(name, String(value));
  return parsedUrl.href;
};
