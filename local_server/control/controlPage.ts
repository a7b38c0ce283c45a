/*
 * Serves the control page and carries out its forms. A post goes through perform, which turns the
 * submitted texts back into values and runs the action; the page is then rendered from the changed
 * world with the outcome on top. The page keeps no state of its own between requests: each
 * rendering asks the fields for their choices anew, and the selections come from the posted body.
 */
import { findKey, mapValues } from 'es-toolkit/object';
import { escape } from 'es-toolkit/string';

import { accountName, type Action } from './Action';
import { controlActions, detailsStatuses, identityStatuses } from './controlActions';
import { emailStateOf } from '../accounts/Account';
import { describeRating } from '../accounts/ratings';
import { orRefusal, Refusal, RefusalCode } from '../Refusal';
import { html, type Route } from '../Route';
import type { World } from '../World';

export const CONTROL_PATH = '/control';

type AnyAction = Action<Record<string, unknown>>;

/**
 * The wider type lets a posted name be looked up. It fits because Action declares run as a method,
 * whose parameters TypeScript compares loosely; a property holding a function would be rejected in
 * strict mode.
 */
const actions: Readonly<Record<string, AnyAction>> = controlActions;

const style = `
  body { max-width: 900px; margin: 20px auto; padding: 0 15px; font: 15px/1.5 system-ui, sans-serif }
  form { display: flex; flex-wrap: wrap; gap: 8px; margin: 8px 0 }
  th, td { padding: 2px 20px 2px 0; text-align: left }
  pre { margin: 4px 0 12px; white-space: pre-wrap }
  [role=status] { min-height: 1.5em; font-weight: bold }`;

/** `sent` is the last form posted. Its choices stay selected, so that one account can be taken through many steps. */
function formOf(name: string, { label, fields }: AnyAction, world: World, sent: URLSearchParams) {
  const selects = Object.entries(fields).map(([field, choicesOf]) => {
    // An option without a value attribute submits its text, which perform compares. Selections are
    // matched by field name alone, so an account chosen in one form is preselected in the others
    // too.
    const options = Object.keys(choicesOf(world)).map(
      (choice) => `<option${sent.get(field) === choice ? ' selected' : ''}>${escape(choice)}</option>`,
    );
    return `<select name="${field}" aria-label="${field}">${options.join('')}</select>`;
  });
  return `<form method="post" action="${CONTROL_PATH}/${name}">${selects.join('')}<button>${label}</button></form>`;
}

function accountsTable({ accounts }: World) {
  const row = (tag: string, cells: readonly string[]) =>
    `<tr>${cells.map((cell) => `<${tag}>${escape(cell)}</${tag}>`).join('')}</tr>`;
  // The findKey calls turn a status back into the text of its drop-down, or into an empty cell if
  // it has none.
  const rows = accounts.all.map((account) =>
    row('td', [
      accountName(account),
      account.email && `${account.email}, ${emailStateOf(account)}`,
      findKey(identityStatuses, (status) => status === account.identity) ?? '',
      findKey(detailsStatuses, (status) => status === account.detailsStatus) ?? '',
      describeRating(account),
    ]),
  );
  return `<table>${row('th', ['Account', 'E-mail', 'Identity', 'Personal details', 'Rating'])}${rows.join('\n')}</table>`;
}

function mailList({ mailbox }: World) {
  const items = mailbox.mails.map(
    ({ to, subject, link }) => `<li>To ${escape(to)}: <a href="${link}" target="_blank">${subject}</a></li>`,
  );
  // Puts the last mail first. Reversing in place leaves the mailbox as it was, because map has
  // made a new array.
  return items.length ? `<ul>${items.reverse().join('\n')}</ul>` : '<p>No mail has been sent yet.</p>';
}

function supportMailList({ mailbox }: World) {
  const items = mailbox.supportMails.map(
    ({ from, subject, body }) =>
      `<li>From ${escape(from)} to support: <b>${escape(subject)}</b><pre>${escape(body)}</pre></li>`,
  );
  return items.length ? `<ul>${items.reverse().join('\n')}</ul>` : '<p>Nobody has written to support yet.</p>';
}

const controlPage = (world: World, outcome = '', sent = new URLSearchParams()) =>
  html(`<title>Quarn control</title>
<style>${style}</style>
<h1>Quarn control</h1>
<p>The app sees a change with its next reply, within about ten seconds. <a href="${CONTROL_PATH}">Reload</a></p>
<p role="status">${escape(outcome)}</p>
${Object.entries(actions)
  .map(([name, action]) => formOf(name, action, world, sent))
  .join('\n')}
<h2>Mailbox</h2>
${mailList(world)}
${supportMailList(world)}
<h2>Accounts</h2>
${accountsTable(world)}
<script>history.replaceState(null, '', '${CONTROL_PATH}') // Reloading must not repeat the action.</script>`);

function perform(action: AnyAction | undefined, sent: URLSearchParams, world: World) {
  if (!action) throw new Refusal(RefusalCode.notFound, 'There is no such action.');
  // All fields are resolved before run is called, so a choice that is no longer listed changes
  // nothing.
  const values = mapValues(action.fields, (choicesOf, field) => {
    const choice = Object.entries(choicesOf(world)).find(([text]) => text === sent.get(field));
    // Tests the entry and not its value, because a valid value can be false, as it is for an
    // avatar vendor that is down.
    if (!choice) throw new Refusal(RefusalCode.notFound, `This ${field} is not on offer.`);
    return choice[1];
  });
  action.run(world, values);
  return `${action.label}: done.`;
}

/** The page on which a developer plays the operator. */
export const controlRoutes: readonly Route[] = [
  [`GET ${CONTROL_PATH}`, (_, world) => controlPage(world)],
  [
    `POST ${CONTROL_PATH}/:name`,
    ({ path: { name = '' }, body }, world) => {
      const sent = new URLSearchParams(body);
      // A refusal comes back as a value, so the page is still rendered, with its message and the
      // choices kept.
      const outcome = orRefusal(() => perform(actions[name], sent, world));
      return controlPage(world, outcome instanceof Refusal ? outcome.message : outcome, sent);
    },
  ],
];
