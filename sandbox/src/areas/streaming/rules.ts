import { randomUUID } from "node:crypto";
import type { Backend, Tables } from "../../backend/backend.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import type { Span } from "../../backend/table.ts";
import type { LeaveCommentOnVideoInput, LiveStreamViewStatus } from "../../schema.generated.ts";
import { films } from "../../services/films/films.ts";
import { isDemoUser } from "../accounts/demoAccounts.ts";
import type { ClassRow } from "../classes/records.ts";
import { getClassStatus, getTrendScore, isLiveNow, maxClassDuration } from "../classes/rules.ts";
import type { ClassViewRow } from "./records.ts";

type Class = Readonly<ClassRow>;

/** Adds a recording to a class. Its parts are the sandbox's short clips. */
export const addRecording = (db: Tables, classId: number, partsTotal: number = films.length) => {
  for (const { name: film, duration } of films.slice(0, partsTotal)) {
    db.classVideos.insert({ classId, film, duration });
  }
};

const startStream = (backend: Backend, { id, streamKey }: Class, startTime = backend.now()) => {
  const row = backend.db.classes.update(id, {
    streamKey: streamKey ?? randomUUID(),
    liveStreamStartTime: startTime,
    muxLiveStreamStatus: "ACTIVE",
    muxLiveStreamStatusLastUpdated: startTime,
  });
  backend.publish("liveStreamStatusUpdated", row);
};

export const endStream = (backend: Backend, { id }: Class, endTime = backend.now()) => {
  const row = backend.db.classes.update(id, {
    liveStreamEndTime: endTime,
    muxLiveStreamStatus: "IDLE",
    muxLiveStreamStatusLastUpdated: endTime,
  });
  addRecording(backend.db, id);
  backend.publish("liveStreamStatusUpdated", row);
  backend.publish("classOver", row);
};

/** Creates the stream key and starts the live stream. A stream that has ended can't start again. */
export const goLive = (backend: Backend, row: Class) => {
  if (row.format !== "LIVE_STREAM" || row.isVideoUploaded) rejectRequest("This class is not streamed live");
  if (row.isCancelled || !row.isActive) rejectRequest("This class was cancelled");
  if (row.liveStreamEndTime !== null) rejectRequest("This live stream has ended");
  if (!isLiveNow(row)) startStream(backend, row);
};

/**
 * Returns whether the live stream starts and ends by itself, at the planned times. Instructors with a demo
 * account start and end their streams in the app.
 */
const hasAutomaticStream = ({ instructorId }: Class): boolean =>
  instructorId !== null && !isDemoUser(instructorId);

export const startAndEndStreams = (backend: Backend, { from, to }: Required<Span>) => {
  const { db } = backend;
  for (const row of db.classes.all({ from, to })) {
    const isStreamed = row.format === "LIVE_STREAM" && !row.isVideoUploaded && !row.isCancelled;
    if (isStreamed && row.liveStreamStartTime === null && hasAutomaticStream(row))
      startStream(backend, row, row.startTime);
  }
  for (const row of db.classes.all({ from: from - maxClassDuration, to })) {
    if (isLiveNow(row) && hasAutomaticStream(row) && row.endTime !== null && row.endTime <= to) {
      endStream(backend, row, row.endTime);
    }
  }
};

/**
 * In seconds. Viewers count as gone after this time without a status report. The app sends one every few
 * seconds.
 */
const viewerTimeout = 60;

const incrementViewersTotal = (db: Tables, { id, liveStreamStartTime, liveStreamViewersTotal }: Class) => {
  const total = liveStreamViewersTotal + 1;
  db.classes.update(id, { liveStreamViewersTotal: total, trend: getTrendScore(liveStreamStartTime, total) });
};

type Viewer = Pick<ClassViewRow, "userId" | "anonymousUserId">;

/**
 * Stores whether a viewer is waiting, is watching or has left. Only watching adds to the class's number of
 * views.
 */
export const recordViewStatus = (
  { db, now }: Backend,
  row: Class,
  viewer: Viewer,
  status: LiveStreamViewStatus,
) => {
  const viewedTime = now();
  const views =
    viewer.userId === null
      ? db.classViews.findBy("anonymousUserId", viewer.anonymousUserId)
      : db.classViews.findBy("userId", viewer.userId);
  const view = views.findLast(
    ({ classId, status: previous, expiresTime }) =>
      classId === row.id && previous !== "LEFT" && expiresTime > viewedTime,
  );
  if (status === "LEFT") {
    if (view?.status === "WAITING") db.classViews.delete(view.id);
    else if (view) db.classViews.update(view.id, { status });
    return;
  }

  const expiresTime = viewedTime + viewerTimeout;
  if (view?.status === status || view?.status === "WATCHING") {
    db.classViews.update(view.id, { expiresTime });
    return;
  }
  if (view) db.classViews.update(view.id, { status, expiresTime, viewedTime });
  else db.classViews.insert({ ...viewer, classId: row.id, status, viewedTime, expiresTime });
  if (status === "WATCHING") incrementViewersTotal(db, row);
};

/** Adds a message or a mood to the chat of a class. */
export const addClassComment = (
  backend: Backend,
  row: Class,
  userId: number,
  input: LeaveCommentOnVideoInput,
) => {
  const { db, now, publish } = backend;
  const { elapsedSeconds, moodId = null } = input;
  if (row.liveStreamStartTime === null || getClassStatus(row, now()) === "BEFORE") {
    rejectRequest("Cannot comment before video starts");
  }
  if (elapsedSeconds == null || elapsedSeconds < 0) rejectRequest("elapsedSeconds is invalid");
  const text = moodId === null ? input.comment : db.moods.getOrThrow(moodId).emoji;
  if (!text?.trim()) rejectRequest("A comment needs a text or a mood");
  db.classComments.insert({
    classId: row.id,
    userId,
    comment: text,
    moodId,
    elapsedSeconds,
    tipId: null,
    isDuringLiveStream: isLiveNow(row),
    createdTime: now(),
  });
  publish("classComment", row);
};
