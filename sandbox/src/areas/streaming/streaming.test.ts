/*
 * Plays through the life of a live stream over the public API, once with an instructor who starts
 * and ends it by hand and once with the clock moved past the planned times. Both tests share one
 * sandbox server, but each creates a backend and uses clients for that backend's address. The
 * steps within a test build on each other's state, so they can't be reordered.
 */
import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import { createBackend } from "../../control.ts";
import { startSandbox } from "../../index.ts";
import { createClient } from "../../testClient.ts";

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
before(async () => {
  sandbox = await startSandbox();
});
after(() => sandbox.close());

type Feed = { classesFeed: { classes: { id: number }[] } };

test("everybody can watch a live class and read its chat, but only subscribers can watch the recording", async () => {
  const backend = await createBackend(sandbox.url);
  const signIn = async (account: Parameters<typeof backend.signIn>[0]) =>
    createClient(backend.apiUrl, (await backend.signIn(account)).authToken);
  const [instructor, subscriber, stranger] = await Promise.all(
    (["instructor", "member", "newcomer"] as const).map(signIn),
  );
  const guest = createClient(backend.apiUrl);
  assert.ok(instructor && subscriber && stranger);
  // Instructor 4 must be the account that signs in as "instructor", since `createLiveStream` works
  // only for one's own class. Streams of demo instructors don't start by themselves, so this one
  // is still waiting to begin.
  const { classesFeed } = await guest.execute<Feed>(
    "{ classesFeed(input: { instructorId: 4, isOver: false, includeFormats: [LIVE_STREAM], first: 1 }) { classes { id } } }",
  );
  const classId = classesFeed.classes[0]?.id;
  const runMutation = <Data>(client: typeof guest, field: string, input: string, selection: string) =>
    client.execute<Data>(`mutation { ${field}(input: { ${input} }) ${selection} }`);
  const comment = "leaveCommentOnVideo";

  await assert.rejects(
    runMutation(stranger, "createLiveStream", `classId: ${classId}`, "{ id }"),
    /not allowed/,
  );
  // `elapsedSeconds` is missing too, but the check for a started stream comes first. The same
  // request fails for the other reason once the class is on air.
  await assert.rejects(runMutation(stranger, comment, `id: ${classId}, comment: "Hi"`, "{ id }"), {
    message: "Cannot comment before video starts",
  });
  // Opened before the stream starts, so that the events of the mutations below reach them. The
  // stranger listens to the status in order to show that the stream key stays hidden.
  const [statusSubscription, chatSubscription, classOverSubscription] = await Promise.all([
    stranger.subscribe(
      `liveStreamStatusUpdated(input: { classId: ${classId} }) { isLiveNow muxLiveStreamStatus streamKey status }`,
    ),
    guest.subscribe(`classComment(input: { classId: ${classId} }) { comments { comment elapsedSeconds } }`),
    guest.subscribe<{ classOver: { id: number } }>("classOver { id }"),
  ]);

  // `JSON.stringify` writes null as a bare `null` and an id as a quoted string, both valid in the
  // query text.
  const reportView = async (viewStatus: string, anonymousUserId: string | null = null, viewer = guest) => {
    const input = `classId: ${classId}, status: ${viewStatus}, anonymousUserId: ${JSON.stringify(anonymousUserId)}`;
    // The order of the totals matters, because `Object.values` turns them into a list: waiting,
    // watching now, all views so far.
    const fields =
      "{ anonymousUserId class { liveStreamWaitersTotal liveStreamCurrentViewersTotal liveStreamViewersTotal } }";
    type ViewResult = { setVideoViewStatus: { anonymousUserId: string; class: Record<string, number> } };
    const { setVideoViewStatus } = await runMutation<ViewResult>(viewer, "setVideoViewStatus", input, fields);
    return { id: setVideoViewStatus.anonymousUserId, totals: Object.values(setVideoViewStatus.class) };
  };
  // Sent without an id, so the server makes one up. Waiting doesn't add to the views.
  const { id, totals } = await reportView("WAITING");
  assert.deepEqual(totals, [1, 0, 0]);

  const { createLiveStream } = await runMutation<{ createLiveStream: { streamKey: string } }>(
    instructor,
    "createLiveStream",
    `classId: ${classId}`,
    "{ streamKey }",
  );
  assert.ok(createLiveStream.streamKey);
  assert.deepEqual(await statusSubscription.next(), {
    liveStreamStatusUpdated: {
      isLiveNow: true,
      muxLiveStreamStatus: "ACTIVE",
      streamKey: null,
      status: "DURING",
    },
  });
  // The same id turns the waiting view into a watching one, which moves the guest from the first
  // total to the second and counts the first view. The repeated report then merely extends the
  // view.
  assert.deepEqual(await reportView("WATCHING", id), { id, totals: [0, 1, 1] });
  assert.deepEqual((await reportView("WATCHING", id)).totals, [0, 1, 1]);
  // The guest signs in as `stranger` while watching. This is still one current viewer, but a second view.
  assert.deepEqual((await reportView("WATCHING", id, stranger)).totals, [0, 1, 2]);
  // Leaving lowers the current viewers to 0, but the two views remain counted.
  assert.deepEqual((await reportView("LEFT", id, stranger)).totals, [0, 0, 2]);

  await assert.rejects(runMutation(stranger, comment, `id: ${classId}, comment: "Hi"`, "{ id }"), {
    message: "elapsedSeconds is invalid",
  });
  await runMutation(stranger, comment, `id: ${classId}, comment: "Hi", elapsedSeconds: 2`, "{ id }");
  assert.deepEqual(await chatSubscription.next(), {
    classComment: { comments: [{ comment: "Hi", elapsedSeconds: 2 }] },
  });

  await runMutation(instructor, "endLiveStream", `classId: ${classId}`, "{ id }");
  // The end time is now set, and `goLive` refuses to start such a stream again.
  await assert.rejects(
    runMutation(instructor, "createLiveStream", `classId: ${classId}`, "{ id }"),
    /has ended/,
  );
  type Recording = { class: { status: string; videos: { url: string | null }[] } };
  const findRecordingUrls = async (client: typeof guest) => {
    const query = `{ class(input: { id: ${classId} }) { status videos { url } } }`;
    const { class: recording } = await client.execute<Recording>(query);
    assert.equal(recording.status, "AFTER");
    return recording.videos[0]?.url;
  };
  const urls = await Promise.all([instructor, subscriber, stranger, guest].map(findRecordingUrls));
  // The clients were listed as instructor, subscriber, stranger and guest, so the last two are
  // those without access.
  assert.deepEqual(urls.slice(2), [null, null]);
  assert.equal(urls[0], urls[1]);
  // Also shows that the first two results are real addresses, since two nulls would be equal as
  // well. The range includes both ends: bytes 0 to 99 are 100 bytes, sent with status 206.
  const part = await fetch(String(urls[0]), { headers: { range: "bytes=0-99" } });
  assert.deepEqual([part.status, (await part.arrayBuffer()).byteLength], [206, 100]);
  // This subscription isn't tied to a class, so other classes may have ended in the meantime.
  assert.ok(classOverSubscription.events.some(({ classOver }) => classOver.id === classId));
  for (const { close } of [statusSubscription, chatSubscription, classOverSubscription]) close();
});

test("the live streams of instructors without a demo account start and end on time", async () => {
  const backend = await createBackend(sandbox.url);
  const guest = createClient(backend.apiUrl);
  const classesQuery =
    "{ classesFeed(input: { isOver: false, includeFormats: [LIVE_STREAM] }) { classes { id isLiveNow instructor2 { id } } } }";
  const { classesFeed } = await guest.execute<{
    classesFeed: { classes: { id: number; isLiveNow: boolean; instructor2: { id: number } }[] };
  }>(classesQuery);
  // Instructor 4 is left out because that account's streams wait for a person to start them.
  const next = classesFeed.classes.find(({ isLiveNow, instructor2 }) => !isLiveNow && instructor2.id !== 4);
  assert.ok(next);
  const readTimes = async () => {
    const { startTime, endTime, liveStreamStartTime, liveStreamEndTime } = await backend.readRecord(
      "classes",
      next.id,
    );
    return { startTime, endTime, liveStreamStartTime, liveStreamEndTime };
  };
  const { startTime, endTime } = await readTimes();
  const now = Math.floor(Date.now() / 1000);
  // Lands 5 seconds after the start: for a class that begins in 3600 seconds, the clock moves by
  // 3605.
  await backend.moveClock(startTime - now + 5);
  // The stored start is the planned time, not the 5 seconds later at which the clock arrived.
  assert.deepEqual(await readTimes(), {
    startTime,
    endTime,
    liveStreamStartTime: startTime,
    liveStreamEndTime: null,
  });
  const { class: live } = await guest.execute<{ class: { liveStreamURL: string } }>(
    `{ class(input: { id: ${next.id} }) { liveStreamURL } }`,
  );
  // An HLS playlist carries the ENDLIST tag once it is complete, so a running stream must lack it.
  assert.doesNotMatch(await (await fetch(live.liveStreamURL)).text(), /ENDLIST/);

  const classOverSubscription = await guest.subscribe("classOver { id status }");
  // The clock is already 5 seconds past the start, so moving it by the planned length ends 5
  // seconds past the end.
  await backend.moveClock((endTime ?? 0) - startTime);
  assert.equal((await readTimes()).liveStreamEndTime, endTime);
  // Uses the address fetched during the stream, because `liveStreamURL` is null after the end.
  assert.match(await (await fetch(live.liveStreamURL)).text(), /ENDLIST/);
  // As strings, the events can be compared by content; `includes` would compare objects by
  // identity.
  const ended = classOverSubscription.events.map((event) => JSON.stringify(event));
  assert.ok(ended.includes(JSON.stringify({ classOver: { id: next.id, status: "AFTER" } })));
  classOverSubscription.close();
});
