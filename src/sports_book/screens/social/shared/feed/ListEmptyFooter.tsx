import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ChevronLink } from '@/screens/social/shared/pick_card/ChevronLink';
import type { TabFilterItem } from '@/ui/tabs/TabFilter';
import { Text } from '@/ui/text/Text';

import { isFollowingsArena, isFriendsArena } from './personalArenas';

interface Links {
  readonly onHighStakes: () => void;
  readonly onLeaderboard: () => void;
}

interface Props extends Links {
  readonly selectedFilter: TabFilterItem<string>;
}

/** Tells the user how to fill an empty arena of followed players or friends. Other arenas have no tips. */
export function ListEmptyFooter({ selectedFilter, ...links }: Props) {
  if (isFollowingsArena(selectedFilter.value)) return <ListEmptyFooterFollow {...links} />;
  return isFriendsArena(selectedFilter.value) ? <ListEmptyFooterFriends /> : null;
}

const handleSearch = () => RootNavigation.navigate('SearchUsersScreen');

const ListEmptyFooterFollow = ({ onHighStakes, onLeaderboard }: Links) => (
  <TipBox title="How to find players to follow ?">
    <Tip picture={require('@/assets/pictures/tips/highStakes.webp')} onPress={onHighStakes}>
      {'Check out the '}
      <Highlight text="High Stakes" />
      {' tab on Activity feed '}
    </Tip>
    <Tip picture={require('@/assets/pictures/tips/leaderboard.webp')} onPress={onLeaderboard}>
      Check out the top performers on the Global
      <Highlight text=" Leaderboard " />
    </Tip>
    <Tip picture={require('@/assets/pictures/tips/search.webp')} onPress={handleSearch}>
      Use the
      <Highlight text=" Search " />
      {'to find your friends on Quarn '}
    </Tip>
  </TipBox>
);

const ListEmptyFooterFriends = () => (
  <TipBox title="How to connect with friends ?">
    <Tip picture={require('@/assets/pictures/tips/friends.webp')}>
      When you follow someone and they follow you back, you become friends on Quarn.
    </Tip>
  </TipBox>
);

const TipBox = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <View style={styles.box}>
    <Text role="heading" size={16} weight="bold" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

interface TipProps {
  readonly picture: number;
  readonly onPress?: () => void;
  readonly children: ReactNode;
}

function Tip({ picture, onPress, children }: TipProps) {
  const content = (
    <>
      <Image source={picture} style={styles.picture} />
      <Text size={16} weight="bold" color="secondaryParagraph" style={styles.label}>
        {children}
      </Text>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
      {content}
      <ChevronLink />
    </TouchableOpacity>
  );
}

const Highlight = ({ text }: { readonly text: string }) => (
  <Text size="inherit" weight="bold" color="gold">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  // `ListEmpty`, in which the box is shown, provides the side margins.
  box: {
    gap: 15,
    marginVertical: 10,
    padding: 15,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
  title: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 40, height: 40 },
  label: { flex: 1 },
});
