import type { ThemeColor } from '@/common/AppTheme';

import { MarkdownUtils } from './MarkdownUtils';
import { type AppTextProps, Text } from './Text';

interface Props extends Omit<AppTextProps, 'children'> {
  readonly text: string;
  /** One for each link, in order. */
  readonly handlers?: readonly (() => void)[];
  readonly linkColor?: ThemeColor;
}

const underlined = { textDecorationLine: 'underline' } as const;

/** Renders text with `<link>` and `<strong>` tags. Text inside any other tag is omitted. */
export function LinkifiedText({ text, handlers = [], linkColor = 'neutralBlue', ...textProps }: Props) {
  const runs = MarkdownUtils.getSplitText(text).map((part) => MarkdownUtils.getParsedText(part) ?? part);
  const links = runs.filter((run) => typeof run !== 'string' && run.tag === 'link');

  return (
    <Text {...textProps}>
      {runs.map((run, index) => {
        if (typeof run === 'string') return run;
        if (run.tag === 'strong') {
          return (
            <Text key={index} weight="bold" size="inherit" color="inherit">
              {run.value}
            </Text>
          );
        }
        if (run.tag !== 'link') return null;
        return (
          <Text
            key={index}
            role="link"
            weight="inherit"
            size="inherit"
            color={linkColor}
            style={underlined}
            onPress={handlers[links.indexOf(run)]}
          >
            {run.value}
          </Text>
        );
      })}
    </Text>
  );
}
