import { HeaderContainer } from './HeaderContainer';
import { HeaderTitle } from './HeaderTitle';
import type { RegularHeaderProps } from './RegularHeader';

export const RegularHeaderNoBack = ({ title, testID }: Omit<RegularHeaderProps, 'onPress'>) => (
  <HeaderContainer testID={testID} backButtonType="none" contentPosition="left">
    <HeaderTitle title={title} />
  </HeaderContainer>
);
