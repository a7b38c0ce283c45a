/*
 * Tests email claims, password resets, identity checks, personal details and the control page by
 * driving the local server as the app and a browser would. Operations go out with a token, while
 * links and forms are opened without one. The tests then move the server's clock and read the
 * outcome from the account or from the replies.
 */
import { DataReq__SB_Update_Personal_Data } from '@/model/protocol/requestData';
import { wirePersonalInfo } from '@test/fixtures/profile';

import { emailStateOf } from '../accounts/Account';
import { REVIEW_MILLIS } from '../accounts/IdentityChecks';
import { phones } from '../accounts/people';
import { MINUTE } from '../Clock';
import { accountName } from '../control/Action';
import { RefusalCode } from '../Refusal';
import { testClient } from '../testClient';

/**
 * Signs in one of the sample people. `account` is the server's own object, so later changes show
 * up in it without another fetch.
 */
function setUp(phone: string) {
  const { server, operation, post } = testClient();
  const { access_token } = server.tokensFor(phone);
  return {
    server,
    post,
    account: server.accounts.ofPhone(phone),
    send: (fields: object) => operation('sports_book', fields, access_token),
    // Sends a GET without `form` and a URL-encoded POST with it. A link or form action that was
    // not found arrives as undefined and becomes an empty URL.
    async open(url = '', form?: Record<string, string>) {
      const reply = await server.handle({
        method: form ? 'POST' : 'GET',
        url,
        body: String(new URLSearchParams(form)),
      });
      return { status: reply.status, text: String(reply.body) };
    },
  };
}

test('an address is claimed once a minute, and only the link sent to the current address verifies it', async () => {
  const { server, account, send, open } = setUp(phones.needsVendorPage);
  const claim = async (email_address: string) =>
    (await send({ code: 32, primary_email_address_data: { email_address } })).operationError?.error_code;
  // A refused claim does not start the minute's wait, so the claim on the next line goes through
  // at once.
  expect(await claim('casey_cash@example.com')).toBe(RefusalCode.emailTaken);
  await claim('old@example.com');
  expect(await claim('old@example.com')).toBe(RefusalCode.tooSoon);
  server.advance(MINUTE);
  await claim('new@example.com');

  const states = [];
  // The first mail went to the old address: its link gives 404 and leaves the new address merely
  // claimed. The second link verifies it.
  for (const { link } of server.mailbox.mails) states.push([(await open(link)).status, emailStateOf(account)]);
  expect(states).toEqual([
    [404, 'claimed'],
    [200, 'verified'],
  ]);
});

test('a reset link works once, and the reply does not tell whether the address is known', async () => {
  const { server, account, post, open } = setUp(phones.player);
  const ask = (email: string) => post('/api/v1/users/forgot-password/', JSON.stringify({ email }));
  expect(await ask(account.email)).toEqual(await ask('nobody@example.com'));
  expect(server.mailbox.mails).toHaveLength(1);

  const statuses = [];
  // The password that is too short gets 400 and leaves the link usable. The second one is stored
  // and uses the link up, so the third gets 404.
  for (const password of ['short', 'Second-456', 'Third-789'])
    statuses.push((await open(server.mailbox.mails[0]?.link, { password })).status);
  expect([statuses, account.password]).toEqual([[400, 200, 404], 'Second-456']);
});

// The last two columns are the identity status right after the button is pressed, and then the
// identity and details statuses once the review time has passed. A rejection is immediate, while a
// pass first shows 7013.
test.each([
  ['needsVendorPage', 1, 'Pass', 7013, [7001, 30123]],
  ['needsVendorPage', 3, 'Pass', 7013, [7000, 30121]],
  ['verified', 2, 'Pass', 7013, [7002, 30121]],
  ['needsVendorPage', 3, 'Stay under review', 7013, [7013, 30123]],
  ['needsVendorPage', 1, 'Be rejected', 7012, [7012, 30123]],
] as const)('the vendor’s page for %s in mode %i: %s', async (person, verification_mode, outcome, atOnce, later) => {
  const { server, account, send, open } = setUp(phones[person]);
  const reply = await send({ code: 38, initiate_verification_data: { verification_mode } });
  const page = await open(reply.initiated_persona_verification_response?.verification_url);
  await open(/action="(.+?)"/.exec(page.text)?.[1], { outcome });
  expect(account.identity).toBe(atOnce);
  server.advance(REVIEW_MILLIS);
  expect([account.identity, account.detailsStatus]).toEqual(later);
});

test('personal details are checked, stored and then read-only', async () => {
  const { send } = setUp(phones.needsDetailsForm);
  const save = (info: object) =>
    send({ code: 42, personal_data: { ...DataReq__SB_Update_Personal_Data.EMPTY, mode: 1072, info } });
  const info = wirePersonalInfo({ first_name: 'Dana', city: 'Dallas' });
  // A state of two letters is refused, so the details stay at 30122 and the next save is still
  // allowed.
  expect((await save({ ...info, country_state: 'TX' })).profile?.account_details_status).toBe(30122);
  await save(info);
  // The refused change of city still returns a profile, which holds the details saved before.
  expect((await save({ ...info, city: 'Waco' })).profile).toMatchObject({
    personal_info: info,
    account_details_status: 30121,
  });
});

test('the control page runs an action, which overrules a review, and escapes what users typed', async () => {
  const { server, account, send, open } = setUp(phones.player);
  await send({ code: 32, primary_email_address_data: { email_address: '<i>a@example.com' } });
  server.identityChecks.pass(account, 1);
  const { text } = await open('/control/setIdentityStatus', { account: accountName(account), status: 'banned' });
  // The review that `pass` began would end here, but the ban has to stay.
  server.advance(REVIEW_MILLIS);
  expect(account.identity).toBe(7011);
  expect(text).toContain(`To &lt;i&gt;a@example.com: <a href="${server.mailbox.mails[0]?.link}"`);
});
