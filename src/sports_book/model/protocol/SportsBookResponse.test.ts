/*
 * Checks how a sports-book reply is decoded: which data sets come out, how a failed operation is
 * reported, how configuration versions are kept, and which error text a malformed reply produces.
 * The tests start from a valid wire reply and change parts of it. The accepted configuration
 * version is static state, so it is reset before each test.
 */
import { wireChallengesReport } from '@test/fixtures/challenges';
import { wireConfig } from '@test/fixtures/config';
import { wirePackedUpdate } from '@test/fixtures/feed';
import { wirePick, wirePlacePickStatus } from '@test/fixtures/picks';
import { wireProfile, wireTempAccount } from '@test/fixtures/profile';
import { wireSportsBookReply } from '@test/fixtures/replies';
import { wirePaymentToFinish, wirePointsReport, wireUnfinishedOrder } from '@test/fixtures/wallet';

import { IncrementalProtocolVersions } from './IncrementalProtocolVersions';
import { SportsBookResponse } from './SportsBookResponse';

const decode = (data: unknown) => SportsBookResponse.from_server_response({ data });
/**
 * Replaces whole fields of `response` without merging deeper: passing `data` drops all the data
 * sets of the fixture.
 */
const replyWith = (changes: object) => {
  const reply = wireSportsBookReply();
  return { ...reply, response: { ...reply.response, ...changes } };
};

beforeEach(() => {
  // Without this, version 7 accepted in one test would stay in force and cause lower versions in
  // later tests to be dropped.
  IncrementalProtocolVersions.config_version = 0;
});

test('reads the data sets that are present', () => {
  const reply = wireSportsBookReply({
    temp_quarn_account: wireTempAccount(),
    new_order: wireUnfinishedOrder({ state_category: -1 }),
    points_transaction_report: wirePointsReport(),
    place_picks_operation_status: { ...wirePlacePickStatus(), picks: [wirePick()] },
    iap_payments_to_finish: { data: [wirePaymentToFinish()] },
    today_challenges_report: wireChallengesReport(),
    prematch_subfeeds_update: {},
    inplay_subfeeds_update: { packed_subfeed_updates: [wirePackedUpdate()] },
  });

  // A data set that was not sent comes out as null, and so does an update sent as an empty object,
  // while missing players become an empty object.
  expect(decode(reply)).toMatchObject({
    operationError: null,
    temp_quarn_account: { firstName: 'Sam' },
    profile: null,
    new_order: { state_category: -1 },
    place_picks_operation_status: { status: 8300, picks: [{ id: 900 }] },
    prematch_subfeeds_update: null,
    inplay_subfeeds_update: [{ conflict_fkey: 'nba_17_inplay' }],
    players: {},
  });
});

test('a failed operation keeps its error beside its data', () => {
  // Code 60 is expected to surface as 30060, and the message of the `stake` field replaces the
  // general `Failed`. The profile must survive, since a failure does not discard the data.
  const failure = { operation_result: { code: 60, message: 'Failed' }, errors: [{ stake: { message: 'Too high' } }] };
  expect(decode(wireSportsBookReply({ profile: wireProfile() }, failure))).toMatchObject({
    operationError: { error_code: 30060, error_message: 'Too high' },
    profile: { user_id: 42 },
  });
});

test('drops an older configuration, and ignores the version in a rejected reply', () => {
  const versionKept = (obj_version: number) =>
    decode(wireSportsBookReply({ config: wireConfig({ obj_version }) })).config?.obj_version;

  // The order matters. Version 7 is above the initial 0 and is kept, 5 is below 7 and is dropped,
  // and the second 7 is equal and is kept again.
  expect([7, 5, 7].map(versionKept)).toEqual([7, undefined, 7]);
  // Configuration 9 is valid by itself, but the empty profile makes decoding throw before the
  // version is recorded, so 7 remains.
  expect(() => decode(replyWith({ data: { config: wireConfig({ obj_version: 9 }), profile: {} } }))).toThrow();
  expect(IncrementalProtocolVersions.config_version).toBe(7);
});

// `toThrow` with a string looks for a part of the message, so most rows give just its end. The
// paths are part of the expectation: the header is reported as `data.header`, although it sits
// inside `response`.
test.each([
  [{ ...wireSportsBookReply(), status: 3 }, 'CommonServerResponse.decode - (res.status != 0) [3] for [status]'],
  [{ ...wireSportsBookReply(), status_text: 'ok' }, '(res.status_text != OK) [ok] for [status_text]'],
  [{ ...wireSportsBookReply(), response: null }, '[null] for [data.response]'],
  [replyWith({ header: { api_version: 0 } }), '[0] for [data.header.api_version]'],
  [replyWith({ operation_result: { code: 0, message: 'OK' } }), '[0] for [data.response.operation_result.code]'],
  [replyWith({ data: null }), '[null] for [data.response.data]'],
  [replyWith({ data: { temp_quarn_account: {} } }), '[undefined] for [id]'],
  [
    replyWith({ data: { inplay_subfeeds_update: { packed_subfeed_updates: [null] } } }),
    '[null] for [data.inplay_subfeeds_update[0]]',
  ],
])('rejects a malformed reply (%#)', (reply, message) => {
  expect(() => decode(reply)).toThrow(message);
});
