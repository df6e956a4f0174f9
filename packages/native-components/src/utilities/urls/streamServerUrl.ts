import { settings } from "@quorvale/device";

/** Where broadcasts go to. The stream key follows it. */
export const streamServerUrl = `rtmp://${settings.STREAM_INGEST_HOST}:5222/app/`;
