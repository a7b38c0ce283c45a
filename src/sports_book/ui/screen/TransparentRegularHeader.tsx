import { HeaderContainer } from './HeaderContainer';
import { HeaderTitle } from './HeaderTitle';
import type { RegularHeaderProps } from './RegularHeader';

interface Props extends RegularHeaderProps {
  readonly isBackButtonHidden?: boolean;
}

/** For a screen whose glow shows through its header. */
export const TransparentRegularHeader = ({ title, isBackButtonHidden, onPress, testID }: Props) => (
  <HeaderContainer
    testID={testID && `${testID}.container`}
    backButtonType={isBackButtonHidden ? 'none' : 'chevron-left'}
    backButtonVariant="semi-transparent"
    backgroundColor="transparent"
    contentPosition="left"
    onBackPress={onPress}
  >
    <HeaderTitle title={title} />
  </HeaderContainer>
);
