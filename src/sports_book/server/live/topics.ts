import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppStore } from '@/store/AppStore';
import type { CartItems } from '@/store/records/ShoppingCart';

const HEARTBEAT_TOPIC = '/v3/heartbeat';

export const toConflictFkeyTopic = (eventKey: string) => `/v3/conflict/${eventKey}`;
export const toPlayerTopic = (eventKey: string, playerKey: string) =>
  `${toConflictFkeyTopic(eventKey)}/player/${playerKey}`;

// Channel 0 and an empty key mean "none" and have no topic.
export const topicsOfChannel = (id: number) => (id === 0 ? [] : [`/v3/channel/${id}`]);
export const topicsOfEvent = (eventKey: string) => (eventKey ? [toConflictFkeyTopic(eventKey)] : []);
export const topicsOfPlayer = (eventKey: string, playerKey: string) =>
  eventKey && playerKey ? [toPlayerTopic(eventKey, playerKey)] : [];

const topicsOfEventAndPlayer = (eventKey: string, playerKey: string) => [
  ...topicsOfEvent(eventKey),
  ...topicsOfPlayer(eventKey, playerKey),
];

export const topicsOfItems = (items: CartItems) =>
  Object.values(items).flatMap((item) => topicsOfEventAndPlayer(item.event.conflict_fkey, item.player_fkey));

export const ticketTopics = () => topicsOfItems(AppStore.staticGetState().sportsBook.shopping_cart.items);

/** The topics of the event and the player that the user is viewing. */
export const focusedTopics = () =>
  topicsOfEventAndPlayer(MemoryStorage.focusedConflictFkey, MemoryStorage.focusedPlayerFkey);

/** Recomputed for each connection, because the focus and the ticket can change while disconnected. */
export const wantedTopics = () => [
  HEARTBEAT_TOPIC,
  ...topicsOfChannel(MemoryStorage.focusedChannelId),
  ...focusedTopics(),
  ...ticketTopics(),
];
