import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { VerifyIdBottomSlide, type VerifyIdBottomSlideProps } from './VerifyIdBottomSlide';
import { VerifyIdTopImage, type VerifyIdTopImageProps } from './VerifyIdTopImage';

interface Props extends VerifyIdTopImageProps, VerifyIdBottomSlideProps {
  readonly testID: string;
  readonly header: string;
}

/** An animation above a text and one button. */
export const IdentityPage = ({ testID, header, animation, ...slide }: Props) => (
  <>
    <RegularHeader title={header} />
    <Screen testID={testID} applyBottomInset>
      <VerifyIdTopImage animation={animation} />
      <VerifyIdBottomSlide {...slide} />
    </Screen>
  </>
);
