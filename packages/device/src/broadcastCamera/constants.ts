/**
 * Names and values for the camera. The instructor's broadcast screen passes them to the camera, or receives
 * them in its events.
 */

export const eventTypes = {
  StreamingError: "StreamingError",
  StreamingInfo: "StreamingInfo",
  StreamingStateChanged: "StreamingStateChanged",
  StreamingTime: "StreamingTime",
  StreamingWarning: "StreamingWarning",
} as const;

export const options = {
  STREAM_INFO_OPTION: { CustomStreamURLString: "CustomStreamURLString" },
  STREAM_SETTINGS_OPTION: {
    CameraDirection: "CameraDirection",
    FrameRate: "FrameRate",
    VideoBitrate: "VideoBitrate",
    VideoFrameResolution: "VideoFrameResolution",
    VideoFrameResolutionInverted: "VideoFrameResolutionInverted",
    VideoOrientation: "VideoOrientation",
  },
} as const;

export const values = {
  CAMERA_DIRECTION_ARGUMENT: { Back: 0, Front: 1 },
  FRAME_RATE_ARGUMENT: { Rate24fps: 24, Rate30fps: 30 },
  /** Number of pixels in a frame. */
  VIDEO_FRAME_RESOLUTIONS_ARGUMENT: { Standard720p: 1280 * 720, Standard1080p: 1920 * 1080 },
  VIDEO_ORIENTATION_ARGUMENT: { Autorotate: 0, LandscapeLeft: 1, LandscapeRight: 2 },
} as const;

/** Names of the codes in the `StreamingInfo` event. Each code is an index into this list. */
export const infoCodes = ["CAPTURE_SESSION_DID_START_RUNNING", "CAPTURE_SESSION_DID_STOP_RUNNING"] as const;

/** Names of the states in the `StreamingStateChanged` event. Each state is an index into this list. */
export const streamingStates = ["STOPPED", "STARTING", "RUNNING", "STOPPING"] as const;
