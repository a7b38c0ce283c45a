import { ChipItem } from '@/ui/controls/ChipItem';
import { Checkmark } from '@/ui/icons/Checkmark';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { Disclaimer } from '@/ui/status/Disclaimer';
import { ProgressBar } from '@/ui/status/ProgressBar';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';

import { Specimen } from '../Specimen';

export const SmallWidgets = () => (
  <>
    <Specimen title="ChipItem, Checkmark" row height={35}>
      <ChipItem label="New Picks" />
      <Checkmark />
      <Checkmark size={30} background="neutralBlue" />
    </Specimen>
    <Specimen title="LabelSeparator">
      <LabelSeparator label="Redemption method" />
    </Specimen>
    <Specimen title="WarningSubtitle">
      <WarningSubtitle subtitle="Your name must match the one on your identity document, or the redemption is refused." />
      <WarningSubtitle subtitle="Centred and white" centered color="white" />
    </Specimen>
    <Specimen title="ProgressBar">
      <ProgressBar progressInPercent={24} activeColor="pink" />
      <ProgressBar progressInPercent={64} activeColor="tertiary" progressLabel="64%" />
    </Specimen>
    <Specimen title="Disclaimer">
      <Disclaimer disclaimer="Odds or availability has changed." />
      <Disclaimer disclaimer="Some selections cannot be combined." backgroundColor="primary" />
    </Specimen>
  </>
);
