import { appForEachTest } from './appForEachTest';
import { bubbleWith, chatInput, chatOf, holdMessage, openChat, write } from './chatSteps';
import { eventually } from './eventually';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

/** The browser logs the refusal of an expired token, and the look-up of a user who has not chatted before. */
const unexpected = (errors: string[]) => errors.filter((error) => !/status of 40[34]/.test(error));

test('two players write, react, edit and report while a token expires, and the chat outlasts the game', async () => {
  const ann = await openApp({ signedInAs: phones.player, unseen: ['chatGuidelines'] });
  const { server } = ann;
  const bob = await openApp({ signedInAs: phones.verified, server, platform: 'android' });
  const annAccount = server.accounts.ofPhone(phones.player);
  const annKey = server.community.memberOf(annAccount).key;
  const game = server.day.games.find(({ phase }) => phase === 'inplay')!;

  await Promise.all([openChat(ann.page, game), openChat(bob.page, game)]);
  await press(ann.page, 'I Agree');
  await eventually(async () => {
    const present = server.chat.presence.usersIn(chatOf(game));
    expect(present).toContain(annKey);
    expect(await bob.page.getByTestId('OccupancyIndicator').innerText()).toBe(String(present.length));
  });

  await chatInput(ann.page).fill('Helo');
  await bob.page.getByPlaceholder('1 person typing...').waitFor();
  server.chat.tokens.expire(annKey);
  await press(ann.page, 'Send');
  await bubbleWith(bob.page, 'Helo').getByText(annAccount.username).waitFor();

  await holdMessage(bob.page, 'Helo');
  await press(bob.page, '🍀');
  await bubbleWith(ann.page, 'Helo').getByText('🍀').waitFor();

  await holdMessage(ann.page, 'Helo');
  await press(ann.page, 'Edit Message');
  await write(ann.page, 'Hello all');
  await bubbleWith(bob.page, 'Hello all').getByText('(Edited)').waitFor();

  await holdMessage(bob.page, 'Hello all');
  const report = bob.page.waitForRequest(/user-report/);
  await press(bob.page, 'Report');
  expect((await report).postDataJSON()).toMatchObject({
    channel_id: chatOf(game),
    message_text: 'Hello all',
    user_id: annKey,
  });
  await bob.page.getByText('Your report was successfully submitted').waitFor();
  await bob.page.getByTestId('sheet').waitFor({ state: 'detached' });

  const liveState = ann.page.getByText(game.scoreboard.wire.live_state_desc).filter({ visible: true });
  await liveState.first().waitFor();
  server.day.end(game, { home: 101, away: 99 });
  await liveState.first().waitFor({ state: 'hidden' });
  await write(bob.page, 'Good game');
  await bubbleWith(ann.page, 'Good game').waitFor();
  for (const { page, errors } of [ann, bob]) {
    expect(await bubbleWith(page, 'Hello all').count()).toBe(1);
    expect(unexpected(errors)).toEqual([]);
  }
});

test('a player shares a pick from My Picks, and another copies it into the ticket', async () => {
  const ann = await openApp({
    signedInAs: phones.veteran,
    prepare: (page) => page.context().grantPermissions(['clipboard-read', 'clipboard-write']),
  });
  const { server } = ann;
  const bob = await openApp({ signedInAs: phones.verified, server });
  const game = server.day.games[1]!;

  await ann.page.getByTestId('channel.101').tap();
  await ann.page.getByTestId('SportsBookScreen.EventsList.listItem.1.CardSingleProposal.0').tap();
  await press(ann.page, '+ 10,000');
  await press(ann.page, 'SUBMIT');
  await ann.page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  await press(ann.page, 'Close');
  const { id, legs } = server.book.picks[0]!;
  await ann.page.getByRole('button', { name: /^My Picks/ }).tap();
  await ann.page.getByText(`Pick ID: ${id}`).tap();
  await ann.page.getByText('Copied Pick ID').waitFor();
  await press(ann.page, 'Back');

  await Promise.all([openChat(ann.page, game), openChat(bob.page, game)]);
  await bob.page.getByText("It's quiet here").waitFor();
  await press(ann.page, `Send copied pick: ${id}`);
  await bubbleWith(ann.page, `Pick ID: ${id}`).waitFor();
  await eventually(async () => expect(await ann.page.evaluate('navigator.clipboard.readText()')).toBe(''));

  await bob.page.getByText(`Pick ID: ${id}`).tap();
  const sheet = bob.page.getByTestId('sheet');
  await sheet.getByText(server.accounts.ofPhone(phones.veteran).username).waitFor();
  await press(bob.page, 'Copy pick');
  await sheet.waitFor({ state: 'detached' });
  await press(bob.page, '+ 10,000');
  await press(bob.page, 'SUBMIT');
  await bob.page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  expect(server.book.picks[1]).toMatchObject({ copiedFrom: `qobj__sb_user_pick__${id}` });
  expect(server.book.picks[1]!.legs.map(({ wire }) => wire.proposal_fkey)).toEqual([legs[0]!.wire.proposal_fkey]);
  expect(unexpected([...ann.errors, ...bob.errors])).toEqual([]);
});
