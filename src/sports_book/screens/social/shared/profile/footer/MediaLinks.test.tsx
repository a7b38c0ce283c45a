import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { wait } from '@test/screenSteps';

import { MediaLinks } from './MediaLinks';

// It needs the collapsing tabs around it.
jest.mock('@/screens/social/shared/profile/header/HeaderControl', () => ({ HeaderControl: 'HeaderControl' }));

test("an influencer's links open whatever the phone can open", async () => {
  jest.useFakeTimers();
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => !url.startsWith('other'));
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const urls = ['otherapp://a.example', 'videos://channel/7', 'Https://a.example'];
  const mediaLinks = urls.map((link_url) => ({ link_url, link_text: link_url, media_logo_url: '' }));
  render(<MediaLinks mediaLinks={mediaLinks} buttonsShown={false} sharedConnectionsShown={false} />);

  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  await wait(0);
  expect(open.mock.calls).toEqual([['videos://channel/7'], ['Https://a.example']]);
});
