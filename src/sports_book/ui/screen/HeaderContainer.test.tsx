import { fireEvent, render, screen } from '@testing-library/react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';

import { HeaderContainer } from './HeaderContainer';

test.each([
  ['goes back', { hasHandler: false, isDisabled: false }, ['back']],
  ['runs the handler instead', { hasHandler: true, isDisabled: false }, ['handler']],
  ['can be switched off', { hasHandler: true, isDisabled: true }, []],
])('the back button %s', (_, { hasHandler, isDisabled }, expected) => {
  const heard: string[] = [];
  jest.spyOn(RootNavigation, 'goBack').mockImplementation(() => void heard.push('back'));
  render(
    <HeaderContainer
      backButtonType="cross"
      contentPosition="left"
      isBackButtonDisabled={isDisabled}
      onBackPress={hasHandler ? () => heard.push('handler') : undefined}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(heard).toEqual(expected);
});
