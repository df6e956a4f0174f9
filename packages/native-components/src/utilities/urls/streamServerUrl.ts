import { settings } from "@quorvale/device";

/** The URL for broadcasts. The stream key is appended to it. */
export const streamServerUrl = `rtmp://${settings.STREAM_INGEST_HOST}:5222/app/`;
