import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { wait } from '@test/screenSteps';

import { MediaLinks } from './MediaLinks';

// It needs the collapsing tabs around it.
jest.mock('@/screens/social/shared/profile/header/HeaderControl', () => ({ HeaderControl: 'HeaderControl' }));

test("an influencer's links open web pages and nothing else", async () => {
  jest.useFakeTimers();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const urls = [
    'sms:+12125550100',
    'javascript:alert(1)//https://a.example',
    'otherapp://a.example',
    'https://a.example',
  ];
  const mediaLinks = urls.map((link_url) => ({ link_url, link_text: link_url, media_logo_url: '' }));
  render(<MediaLinks mediaLinks={mediaLinks} buttonsShown={false} sharedConnectionsShown={false} />);

  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  await wait(0);
  expect(open.mock.calls).toEqual([['https://a.example']]);
});
