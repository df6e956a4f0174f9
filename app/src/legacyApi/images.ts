const toBase64 = (blob: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ""));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

const fetchBase64 = async (url: string): Promise<string> => {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The server responded with status ${response.status}`);
  return toBase64(await response.blob());
};

export const getImageBase64 = (url: string, callback: (base64: string) => void): void => {
  fetchBase64(url).then(callback, (error) => console.error(`The image could not be fetched: ${error}`));
};

/** Returns the URL of a photo's thumbnail. The thumbnail is in the folder `thumbs` next to the photo. */
export const getThumbImage = <Url>(url: Url): Url | string => {
  if (typeof url === "string") return url.replace(/[^/]*$/, "thumbs/$&");
  console.warn(`Could not find thumbnail of url: ${url}`);
  return url;
};
