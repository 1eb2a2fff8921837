/*
 * Runs getMonetateDecisions against a local back end whose reply each test overrides, and reads
 * the flags from the last action it dispatches. The back end must be running and its environment
 * set before the first request. Every test begins as a guest with an empty localStorage, so no
 * earlier device id is sent.
 */
import type { ReplyOverride } from '../../../backend/server/overrideReplies';
import { start } from '../../../backend/start';
import { getMonetateDecisions } from './getMonetateDecisions';

const path = '/api/engine/v1/decide/kestrova2';
const meta = { monetateId: 'device-1' };
type Json = NonNullable<ReplyOverride['body']>;
const decision = (response: Json) => ({
  meta,
  data: { responses: [response] },
});

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
  globalThis.__ENVIRONMENT__ = backEnd.environment();
});
afterAll(() => backEnd.stop());
beforeEach(() => {
  backEnd.situation('guest');
  localStorage.clear();
});

const requestDecision = async () => {
  const dispatch = jest.fn();
  await getMonetateDecisions(dispatch);
  return dispatch.mock.lastCall?.[0].payload;
};

test('the flags of all actions are merged, and the device keeps its id', async () => {
  const actions: Json[] = [
    { json: { useSwapItems: true } },
    {},
    { json: { useSwapItems: false, useDealsFlow: true } },
  ];
  backEnd.reply({ path, body: decision({ actions }) });

  // Later actions win: useSwapItems is true in the first and false in the third, so it ends as
  // false. The empty action adds nothing.
  expect(await requestDecision()).toEqual({ useSwapItems: false, useDealsFlow: true, initialized: true });
  await requestDecision();

  const [first, second] = backEnd.requests().filter((request) => request.path === path);
  // toEqual would fail on an additional monetateId, so this also proves that the first request
  // goes out without one. The second carries the id from the first reply's meta.
  expect(first?.body).toEqual({
    events: [
      {
        eventType: 'monetate:decision:DecisionRequest',
        requestId: expect.stringMatching(/^[\w-]{21}$/),
        includeReporting: false,
      },
    ],
    channel: expect.stringMatching(/^[^/]+\/d\/[^/]+$/),
  });
  expect(second?.body).toMatchObject(meta);
});

test.each([
  ['nothing was decided', { body: decision({}) }],
  ['the reply holds no responses', { body: { meta, data: {} } }],
  ['the list of responses is empty', { body: { meta, data: { responses: [] } } }],
  ['the service fails', { status: 500 }],
  ['the connection breaks', { drop: true }],
])('the shop starts without flags when %s', async (_, reply) => {
  backEnd.reply({ path, ...reply });
  expect(await requestDecision()).toEqual({ initialized: true });
});

test('the shop starts without flags when the service never answers', async () => {
  backEnd.reply({ path, delayMs: 300 });
  // Not awaited yet, because the clock must first pass the client's limit of 8000 ms.
  const decided = requestDecision();
  await jest.advanceTimersByTimeAsync(8000);
  expect(await decided).toEqual({ initialized: true });
});
