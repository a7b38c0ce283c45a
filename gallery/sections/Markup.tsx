/*
 * Shows strings with inline marks becoming styled, linked or illustrated text, followed by the
 * image icons. Link presses go to the snack bar service, whose container is mounted by
 * SectionPage.
 */
import { View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { SnackBarService } from '@/common/overlays/SnackBarService';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

import { Specimen } from '../Specimen';

/**
 * Returns a handler, so the message appears on press; calling the service directly in the handlers
 * array would show it during render.
 */
const showMessage = (message: string) => () => SnackBarService.show({ message });
/**
 * The key has to match the placeholder in the text exactly, angle brackets included.
 */
const icons = { '<dollar banknote>': <ImageIcons.quarn_cash_vertical_Icon width={14} height={14} /> };

/**
 * The two handlers follow the order of the two links in the text. Each image icon is drawn on
 * purple and again on white, so that a picture that fades into one ground stands out on the other.
 * Picture is capitalized because JSX reads a lower-case name as a built-in element.
 */
export const Markup = () => (
  <>
    <Specimen title="LinkifiedText">
      <LinkifiedText
        text="Playing is <strong>always FREE</strong>. See the <link>Terms of Use</link> and the <link>Sweepstakes Rules</link>."
        handlers={[showMessage('Terms of Use'), showMessage('Sweepstakes Rules')]}
      />
    </Specimen>
    <Specimen title="MarkdownUtils">
      <Text size={16} color="gold">
        {MarkdownUtils.toBoldText('Make <bold>3 more picks</bold> to reach Silver')}
      </Text>
      <Text>{MarkdownUtils.toTextWithIcons('Win <dollar banknote> with every friend', icons)}</Text>
    </Specimen>
    {(['purple', 'white'] as const).map((ground) => (
      <Specimen key={ground} title={`ImageIcons on ${ground}`} row>
        {Object.entries(ImageIcons).map(([name, Picture]) => (
          <View key={name} style={{ padding: 3, borderRadius: 6, backgroundColor: AppTheme.colors[ground] }}>
            <Picture alt={name} width={35} height={35} />
          </View>
        ))}
      </Specimen>
    ))}
  </>
);
