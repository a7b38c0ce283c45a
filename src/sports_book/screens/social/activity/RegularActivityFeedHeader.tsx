import { useSelector } from 'react-redux';

import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';

export function RegularActivityFeedHeader({ onPress }: { readonly onPress: () => void }) {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  return (
    <HeaderContainer backButtonType="none" contentPosition="between">
      <HeaderTitle title="Activity" noMargin />
      {isAuthenticated && <Button label="Find friends" size="small" iconName="invite-friend" onPress={onPress} />}
    </HeaderContainer>
  );
}
