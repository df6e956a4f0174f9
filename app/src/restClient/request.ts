import { getRequestTimeout } from "@quorvale/native-components/src/graphql/requestTimeout";
import { getSessionKey } from "@quorvale/native-components/src/reduxStore";
import { store } from "../store";
import { expireSession } from "../store/expireSession";

/**
 * The error of a failed request. It can be stored and logged, because it contains neither the token nor the
 * body of the request.
 */
export class RestError extends Error {
  /** The status and body of the server's response. Undefined if there was none. */
  readonly status?: number;
  readonly body?: unknown;

  constructor(message: string, response?: { status: number; body: unknown }) {
    super(message);
    // The message is written for users, so logs need the status as well.
    this.name = response ? `RestError ${response.status}` : "RestError";
    this.status = response?.status;
    this.body = response?.body;
  }
}

/** The error message if a request receives no response. */
export const NETWORK_ERROR = "Network Error";

/** The error message if the server gives no reason that is meant for the user. */
export const SOMETHING_WENT_WRONG = "Something went wrong. Please try again.";

type RestResponse<Body> = { status: number; headers: Headers; body: Body };

type Method = "DELETE" | "GET" | "POST" | "PUT";

const parseBody = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const fetchText = async (
  url: string,
  request: RequestInit,
  timeout: number,
): Promise<{ response: Response; text: string }> => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(url, { ...request, signal: controller.signal });
    return { response, text: await response.text() };
  } catch {
    throw new RestError(NETWORK_ERROR);
  } finally {
    clearTimeout(timer);
  }
};

/** Sends a request to the current server, with the token of the current user. */
export const sendRequest = async <Body = unknown>(
  method: Method,
  path: string,
  body?: object,
): Promise<RestResponse<Body>> => {
  const { network, user } = store.getState();
  const request: RequestInit = {
    method,
    // Don't use cookies, because they would remain after a sign-out.
    credentials: "omit",
    headers: {
      Authorization: `Bearer ${user.authToken}`,
      ...(body ? { "Content-Type": "application/json" } : {}),
    },
    body: body && JSON.stringify(body),
  };
  const { response, text } = await fetchText(`${network.baseUrl}${path}`, request, getRequestTimeout(body));
  const { headers, ok, status } = response;
  const restResponse = { status, headers, body: parseBody(text) as Body };
  if (status === 401) store.dispatch(expireSession(getSessionKey({ network, user })));
  if (!ok) throw new RestError(SOMETHING_WENT_WRONG, restResponse);
  return restResponse;
};

/** Adds the parameters to the path, except for those without a value. */
const addQueryParams = (path: string, params: object): string => {
  const definedParams = Object.entries(params).filter(([, value]) => value != null);
  return definedParams.length > 0 ? `${path}?${new URLSearchParams(definedParams)}` : path;
};

export const get = async <Body = unknown>(path: string, params: object = {}): Promise<Body> =>
  (await sendRequest<Body>("GET", addQueryParams(path, params))).body;

const generateSendRequest =
  (method: Method) =>
  async <Body = unknown>(path: string, body?: object): Promise<Body> =>
    (await sendRequest<Body>(method, path, body)).body;

export const post = generateSendRequest("POST");
export const put = generateSendRequest("PUT");
export const remove = generateSendRequest("DELETE");
