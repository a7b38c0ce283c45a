import { readTorvelCells } from './statsCells';
import { Strip } from './Strip';

/** The age and size of the latest updates from the live feed's socket. */
export const TorvelPublicFeedStats = ({ onChange }: { readonly onChange: () => void }) => (
  <Strip
    testID="TorvelPublicFeedStats"
    read={readTorvelCells}
    isLabelStrong={(label) => label === 'Last Stamp'}
    areValuesStrong
    onSwitchOff={onChange}
  />
);
