import { render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { Text } from '@/ui/text/Text';
import { wait } from '@test/screenSteps';

import { type PictureSource, SkeletonLoadingImage } from './SkeletonLoadingImage';

jest.useFakeTimers();

const picture = (source: PictureSource) => <SkeletonLoadingImage source={source} customLoading={<Text>wait</Text>} />;
const isWaitingAfter = async (millis: number) => {
  await wait(millis);
  return !!screen.queryByText('wait');
};

test('the loader stays briefly after a load, hides at once on failure, and skips bundled images', async () => {
  jest.spyOn(Image, 'prefetch').mockImplementation(async (uri) => uri === 'good');
  const { rerender } = render(picture(1));
  expect(await isWaitingAfter(0)).toBe(false);

  rerender(picture({ uri: 'good' }));
  expect(await isWaitingAfter(199)).toBe(true);
  expect(await isWaitingAfter(1)).toBe(false);

  rerender(picture({ uri: 'bad' }));
  expect(screen.getByText('wait')).toBeTruthy();
  expect(await isWaitingAfter(0)).toBe(false);
});
