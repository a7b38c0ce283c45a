import { View } from 'react-native';

import { multiSelectionStyles } from '@/ui/picks/pickSelectionStyles';

/** The line ends this far above the last leg's lower edge. */
const END = 12;

interface Props {
  readonly rowHeight: number;
  readonly isLast: boolean;
  readonly isWon?: boolean;
}

/** One leg's piece of the line that joins the legs of a pick down their left side. */
export const LegGuideLine = ({ rowHeight, isLast, isWon }: Props) => (
  <View
    style={[
      multiSelectionStyles.guideLine,
      isWon && multiSelectionStyles.wonGuideLine,
      { height: isLast ? rowHeight - END : rowHeight },
    ]}
  />
);
