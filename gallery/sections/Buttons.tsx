/*
 * Displays the button variants in captioned groups. The first two groups are generated by crossing
 * types with colours, and the later ones are written out by hand for size, disabled look and
 * custom paint. No press handlers are passed, so what is on show is appearance and the buttons'
 * own behaviour.
 */
import { AppTheme } from '@/common/AppTheme';
import { Button } from '@/ui/controls/Button';
import { CopyButton } from '@/ui/controls/CopyButton';

import { Specimen } from '../Specimen';

const { colors } = AppTheme;

/**
 * Two types times three colours give six buttons, with the colour name serving as key, preset and
 * label. The const assertions keep the entries as literal types instead of plain string. The
 * custom button takes its background and label colour from the two style props.
 */
export const Buttons = () => (
  <>
    {(['primary', 'secondary'] as const).map((type) => (
      <Specimen key={type} title={`Button, ${type}`} row>
        {(['purple', 'gold', 'tertiary'] as const).map((color) => (
          <Button key={color} preset="flex" type={type} color={color} label={color} />
        ))}
      </Specimen>
    ))}
    <Specimen title="Sizes" row>
      <Button size="small" label="Small" />
      <Button size="small" type="secondary" label="With an icon" iconName="copy" iconSize={14} />
      <Button size="tiny" color="gold" label="Tiny" />
    </Specimen>
    <Specimen title="CopyButton" row>
      <CopyButton value="QUARN501" />
    </Specimen>
    <Specimen title="Disabled" row>
      <Button preset="flex" disabled label="Dimmed" />
      <Button preset="flex" disabled shouldSkipDisabledStyle label="Not dimmed" />
    </Specimen>
    <Specimen title="Painted by the caller">
      <Button
        color="custom"
        label="Custom"
        containerStyle={{ backgroundColor: colors.white }}
        labelStyle={{ color: colors.black }}
      />
    </Specimen>
  </>
);
