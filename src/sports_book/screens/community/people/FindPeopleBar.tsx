import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SearchBar } from '@/ui/controls/SearchBar';
import { Spacing } from '@/ui/layout/Spacing';

const openSearch = () => RootNavigation.navigate('SearchUsersScreen');

export const FindPeopleBar = ({ onPress = openSearch }: { readonly onPress?: () => void }) => (
  <Spacing top={15}>
    <SearchBar placeholder="Find People on Quarn" onPress={onPress} />
  </Spacing>
);
