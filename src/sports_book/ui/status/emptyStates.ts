const pictures = {
  altProps: require('@/assets/pictures/listEmpty/altProps.webp'),
  badges1: require('@/assets/pictures/listEmpty/badges1.webp'),
  badges2: require('@/assets/pictures/listEmpty/badges2.webp'),
  cashier: require('@/assets/pictures/listEmpty/cashier.webp'),
  chat: require('@/assets/pictures/listEmpty/chat.webp'),
  events: require('@/assets/pictures/listEmpty/events.webp'),
  favourites: require('@/assets/pictures/listEmpty/favourites.webp'),
  leaderboardFollow: require('@/assets/pictures/listEmpty/leaderboardFollow.webp'),
  leaderboardFriends: require('@/assets/pictures/listEmpty/leaderboardFriends.webp'),
  leaderboardGeneral: require('@/assets/pictures/listEmpty/leaderboardGeneral.webp'),
  picks: require('@/assets/pictures/listEmpty/picks.webp'),
  playThrough: require('@/assets/pictures/listEmpty/playThrough.webp'),
  rpmAvatar: require('@/assets/pictures/listEmpty/rpmAvatar.webp'),
  stats: require('@/assets/pictures/listEmpty/stats.webp'),
  summary: require('@/assets/pictures/listEmpty/summary.webp'),
  usersSearch: require('@/assets/pictures/listEmpty/usersSearch.webp'),
};

interface EmptyState {
  readonly picture?: number;
  readonly title: string;
  readonly description?: string;
}

const table = {
  altProps: {
    picture: pictures.altProps,
    title: 'No Alt Props Found',
    description: 'Please check back later for more\nalt prop options.',
  },
  badgesUnavailable: {
    picture: pictures.badges1,
    title: 'Badges not available',
    description: 'Your badges can not be\n loaded at the moment.\n Please try again later',
  },
  badgesEmptyOther: { picture: pictures.badges2, title: 'No badges earned' },
  badgesEmptyOwn: {
    picture: pictures.badges2,
    title: 'No badges earned',
    description: "You haven't earned any\nbadges yet!",
  },
  chatMessages: {
    picture: pictures.chat,
    title: "It's quiet here",
    description: 'Be the first one to comment\nthe game.',
  },
  chatList: {
    picture: pictures.chat,
    title: 'No Active Chats',
    description: 'Join the chat discussion in any available game.',
  },
  cashier: {
    picture: pictures.cashier,
    title: 'Quarn Cash is not included with in-app purchases made through the Google Play store.',
  },
  summary: { picture: pictures.summary, title: 'No data available', description: 'Please check back later' },
  stats: { picture: pictures.stats, title: 'No statistics available yet' },
  playThrough: {
    picture: pictures.playThrough,
    title: 'No Pending Quarn Cash',
    description: 'No Active Play-Through Pods',
  },
  playerLevels: {
    picture: pictures.leaderboardGeneral,
    title: 'No data available',
    description: 'Nothing to display at the moment',
  },
  events: { picture: pictures.events, title: 'There are no games available.\nCheck back later.' },
  challenges: { picture: pictures.events, title: 'There are no challenges available at the moment. Check back later.' },
  usersSearch: { picture: pictures.usersSearch, title: 'Find friends or players\nyou want to follow' },
  rpmAvatar: {
    picture: pictures.rpmAvatar,
    title: 'Avatars not available',
    description: 'Connection to Ready Player Me is\ncurrently unavailable. Please, try\nagain later.',
  },
  transactions: { title: 'No transactions have been made' },
  offersStores: { title: 'No Stores found' },
  activityFeedProfile: { picture: pictures.picks, title: 'No picks made in the last 14 days.' },
  unavailableEvent: {
    picture: pictures.picks,
    title: 'Event Unavailable',
    description: 'The event is no longer available. Go\nback and check out other events.',
  },
  myPicks: { picture: pictures.picks, title: 'There are no picks available.\nPlease, check back later' },
  activityFeedFriends: { picture: pictures.picks, title: 'You are not following any players' },
  leaderboardGeneral: {
    picture: pictures.leaderboardGeneral,
    title: "There's no one here yet",
    description: "Come back later to check out\nwho's leading!",
  },
  leaderboardFollowing: {
    picture: pictures.leaderboardFollow,
    title: 'There is no one here... 😕',
    description: 'Follow other players and see\nhow you stack up against them',
  },
  leaderboardNoFollowing: {
    picture: pictures.leaderboardFollow,
    title: 'You’re not following anyone..',
    description: 'Follow other players and see\nhow you stack up against them',
  },
  leaderboardFriends: {
    picture: pictures.leaderboardFriends,
    title: 'Play with friends! 🎉',
    description: 'Connect with more friends on\nQuarn and compete against them\non the leaderboard',
  },
  leaderboardNoFriends: {
    picture: pictures.leaderboardFriends,
    title: 'Play with friends! 🎉',
    description: 'Connect with your friends on\nQuarn and compete against them\non the leaderboard',
  },
  moreMarkets: { picture: pictures.picks, title: 'There are no markets available' },
  favourites: { picture: pictures.favourites, title: 'There are no markets available' },
} satisfies Record<string, EmptyState>;

export type ListEmptyType = keyof typeof table;

export const emptyStates: Readonly<Record<ListEmptyType, EmptyState>> = table;
