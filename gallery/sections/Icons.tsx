/*
 * Displays the icon widgets, partly from data and partly by hand. The plain icons come from the
 * font's glyph table and the channel icons from the ChannelSkins values, so additions to either
 * show up without a change here. The gradient and glow examples are picked one by one.
 */
import table from '@/assets/fonts/quarn_icons/quarn_icons.json';
import { AppTheme } from '@/common/AppTheme';
import { ChannelSkins } from '@/common/codes/AppEnumerations';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Icon } from '@/ui/icons/Icon';
import { IconGlow } from '@/ui/icons/IconGlow';
import type { IconName } from '@/ui/icons/IconName';

import { Specimen } from '../Specimen';

/**
 * Object.values of a numeric enum returns the member names as well as the numbers, because of its
 * reverse mapping. For enum { A = 1 } it gives "A" and 1, and the filter keeps 1.
 */
const skinIds = Object.values(ChannelSkins).filter((value) => typeof value === 'number');

/**
 * The JSON table types css as a plain string, so the cast asserts that it is an icon name without
 * checking it at run time. A null skinId selects the case without a skin, where colour and glow
 * are passed instead.
 */
export const Icons = () => (
  <>
    <Specimen title="Icon" row>
      {table.glyphs.map(({ css }) => (
        <Icon key={css} iconName={css as IconName} size={24} />
      ))}
    </Specimen>
    <Specimen title="GradientIcon" row>
      <GradientIcon iconName="rocket" size={36} currencyMode={333} />
      <GradientIcon iconName="verified" size={36} currencyMode={331} />
      <GradientIcon iconName="rpm-triangle-right" size={80} gradient={AppTheme.iconGradients.purple} />
    </Specimen>
    <Specimen title="IconGlow" row>
      <IconGlow iconName="basketball" size={30} glowColor="cyan" isGlowVisible />
      <IconGlow iconName="live" size={30} glowColor="primary" isGlowVisible />
      <IconGlow iconName="home" size={30} glowColor="gold" isGlowVisible />
      <IconGlow iconName="soccer" size={30} glowColor="tertiary" isGlowVisible={false} fontColor="secondaryParagraph" />
    </Specimen>
    <Specimen title="ChannelIcon; the last has no skin, and glows" row>
      {skinIds.map((skinId) => (
        <ChannelIcon key={skinId} skinId={skinId} size={24} />
      ))}
      <ChannelIcon skinId={null} size={24} color="cyan" isGlowVisible />
    </Specimen>
  </>
);
