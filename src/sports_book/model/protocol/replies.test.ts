import { AuthTokensResponse } from '@/model/account/AuthTokensResponse';
import { wireConfig } from '@test/fixtures/config';
import { wireEvent, wirePackedUpdate } from '@test/fixtures/feed';
import { wirePlacePickReply, wirePlacePickStatus } from '@test/fixtures/picks';
import { wireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import { wireAuthTokens, wirePing, wireProtocolError, wireProtocolReply, type WireSlots } from '@test/fixtures/replies';
import { wireInitiatedPurchase } from '@test/fixtures/wallet';

import { AdapterQCMProtocolResponseSlots } from './AdapterQCMProtocolResponseSlots';
import { AdapterQuarnProtocolResponse } from './AdapterQuarnProtocolResponse';
import { coreReplies, decodeCoreMessage } from './replies';

const decode = (reply: unknown) =>
  AdapterQuarnProtocolResponse.decode(reply, 'r', AdapterQCMProtocolResponseSlots.decode, decodeCoreMessage);

const subjects = (...subject_lines: unknown[]) => ({
  __object_class_name: 'QCM__Get_Contact_US_Subject_Line__Response',
  subject_lines,
});

test('an error is data, and its slots are read as with any reply', () => {
  const slots: WireSlots = {
    sb_config: wireConfig(),
    sb_user_profile: wireProfile(),
    sb_delta_user_profile: wireDeltaProfile(),
    active_inplay_conflicts: [wireEvent()],
    inplay_subfeeds_updates: [wirePackedUpdate()],
  };
  const { result, x_slots } = decode(
    wireProtocolReply({ error: wireProtocolError({ error_code: 40791, incident_tag: 't' }) }, slots),
  );

  expect(result).toMatchObject({ error: { errorCode: 40791, errorSource: null, incidentTag: 't' }, response: null });
  expect(x_slots).toMatchObject({
    config: { obj_version: 1 },
    profile: { user_id: 42 },
    deltaProfile: { d_51207_last_v4_xpoints_bonus: null },
    inplayConflicts: [{ isLive: true }],
    prematchConflicts: null,
    inplaySubfeedsUpdate: [{ revision_id: 1 }],
    prematchSubfeedsUpdate: [],
    players: {},
  });
});

test('every message keeps the class name under which it is listed', () => {
  const everyField = {
    ...wirePlacePickReply(),
    max_rewards_cash_per_user: 1,
    total_rewards_cash_in_cents: 0,
    data: [],
    transactions: [],
    unfinished_orders: [],
    tou_session_enter_url: 'https://example.com',
    payment_tokens: [],
    subject_lines: [],
    usa_state_code: '',
    usa_state_code_source: 'ip',
    playable_pods: [],
    merge_code: 3051,
  };
  const special: Record<string, object> = {
    QCM__Ping__Response: { data: wirePing() },
    QCM__Initiate_Bundle_Purchase__Response: wireInitiatedPurchase(),
  };
  for (const name of Object.keys(coreReplies)) {
    const wire = { ...everyField, ...special[name], __object_class_name: name };
    expect(decodeCoreMessage(wire, 'm').__object_class_name).toBe(name);
  }
});

test.each([
  wirePlacePickStatus(),
  wirePlacePickStatus({ status: 8301, required_resubmit_delay_millis: 3000 }),
  wirePlacePickStatus({ status: 8302, required_confirmed_server_quote_coeff: -135 }),
])('a pick is answered with status $status', (place_picks_operation_status) => {
  const { result } = decode(wireProtocolReply({ response: wirePlacePickReply({ place_picks_operation_status }) }));
  expect(result.response).toMatchObject({ place_picks_operation_status, picks: [{ id: 900 }] });
});

test('contact subjects nest', () => {
  const wire = subjects({ type: 'select', name: 'Picks', subject_lines: [{ type: 'pickId', name: 'Wrong result' }] });
  expect(decodeCoreMessage(wire, 'm')).toEqual(wire);
});

test.each([
  [wireProtocolReply({ response: { __object_class_name: 'constructor' } }), 'unknown object_class_name [constructor]'],
  [
    wireProtocolReply({
      response: { __object_class_name: 'QCM__Ping__Response', data: wirePing({ min_app_build: 0 }) },
    }),
    '[0] for [r.result.response.QCM__Ping__Response.data.min_app_build]',
  ],
  [
    wireProtocolReply({ response: subjects({ type: 'option', name: 'a' }, { type: 'toString' }) }),
    'unknown item type [toString] at index [1] for [r.result.response.QCM__Get_Contact_US_Subject_Line__Response.subject_lines]',
  ],
  [wireProtocolReply({}, { players: { p7: null } }), '[null] for [r.x_slots.players.p7]'],
])('a reply is rejected (%#)', (reply, message) => {
  expect(() => decode(reply)).toThrow(message);
});

test('a token reply names its fields without a prefix', () => {
  expect(AuthTokensResponse.decode(wireAuthTokens())).toMatchObject({
    accessToken: 'access-1',
    refreshToken: 'refresh-1',
  });
  expect(() => AuthTokensResponse.decode(wireAuthTokens({ expires_in: 0 }))).toThrow('[0] for [expires_in]');
});
