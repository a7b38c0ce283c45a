import { isEqual } from 'es-toolkit/predicate';

import type { ActionChange, ChatEnvelope } from './chatMessages';

/** A channel's messages, oldest first and each timetoken once. A message that has not changed keeps its identity. */
export type ChatList = readonly ChatEnvelope[];

type Timetoken = ChatEnvelope['timetoken'];

/** Timetokens have 17 digits, more than a number holds. */
export function compareTimetokens(first: Timetoken, second: Timetoken) {
  const [a, b] = [String(first), String(second)];
  return a.length - b.length || (a < b ? -1 : a > b ? 1 : 0);
}

/** A live message comes without its actions, so it never replaces a loaded one. */
export function withLiveMessage(list: ChatList, envelope: ChatEnvelope): ChatList {
  const before = list.findLastIndex(({ timetoken }) => compareTimetokens(timetoken, envelope.timetoken) <= 0);
  return list[before]?.timetoken === envelope.timetoken ? list : list.toSpliced(before + 1, 0, envelope);
}

/** A message of the history replaces the loaded one if their actions differ. */
export function withPage(list: ChatList, page: ChatList): ChatList {
  const byTimetoken = new Map(list.map((envelope) => [String(envelope.timetoken), envelope]));
  const news = page.filter(({ timetoken, actions = {} }) => {
    const loaded = byTimetoken.get(String(timetoken));
    return !loaded || !isEqual(loaded.actions ?? {}, actions);
  });
  if (news.length === 0) return list;
  for (const envelope of news) byTimetoken.set(String(envelope.timetoken), envelope);
  return [...byTimetoken.values()].sort((a, b) => compareTimetokens(a.timetoken, b.timetoken));
}

/** The keys are texts of users, such as "constructor" or "__proto__", so the copy has no prototype. */
const copyOf = <Entry>(map: Readonly<Record<string, Entry>> | undefined): Record<string, Entry> =>
  Object.assign(Object.create(null), map);

/** Idempotent, because the history and the subscription can both report an action. */
export function withAction(list: ChatList, { event, data }: ActionChange): ChatList {
  const { type, value, uuid, actionTimetoken, messageTimetoken } = data;
  const index = list.findLastIndex(({ timetoken }) => String(timetoken) === messageTimetoken);
  const envelope = list[index];
  if (!envelope) return list;

  const actions = copyOf(envelope.actions);
  const byValue = copyOf(actions[type]);
  const held = byValue[value] ?? [];
  const others = held.filter((action) => String(action.actionTimetoken) !== String(actionTimetoken));
  const changed = event === 'added' ? [...others, { uuid, actionTimetoken }] : others;
  if (changed.length === held.length) return list;

  if (changed.length > 0) byValue[value] = changed;
  else delete byValue[value];
  actions[type] = byValue;
  return list.with(index, { ...envelope, actions });
}
