import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from './Text';

const TAGGED_PART = /(<[a-z]*>.[^<]*<\/[a-z]*>)/i;
const EMPTY_PAIR = /<[a-z]*><\/[a-z]*>/gi;
/** Matches a tagged part only as a whole, so it never takes a pair out of a plain part. */
const TAG_AND_VALUE = /^<([a-z]*)>(.[^<\n]*)<\/[a-z]*>$/i;
const PICTURE_TAG = /(<[^>]+>)/;

/** Without this, a browser would position an inline image below the line of text. */
const inLine = { flexDirection: 'row', verticalAlign: 'middle' } as const;

export interface ParsedText {
  readonly tag: string;
  readonly value: string;
}

/** The light markup of the app's texts. Tags do not nest, and each screen decides what their names mean. */
export class MarkdownUtils {
  /** Returns alternating plain and tagged parts; a plain part may be empty. */
  static readonly getSplitText = (text: string): string[] => text.replace(EMPTY_PAIR, '').split(TAGGED_PART);

  static readonly getParsedText = (part: string): ParsedText | undefined => {
    const [, tag, value] = TAG_AND_VALUE.exec(part) ?? [];
    return tag === undefined || value === undefined ? undefined : { tag, value };
  };

  /** Returns the tagged parts. */
  static readonly getFilteredText = (parts: readonly string[]): string[] => parts.filter(this.getParsedText);

  /** Returns children for a `Text`, with every tagged part in bold. */
  static readonly toBoldText = (text: string): ReactNode[] =>
    this.getSplitText(text).map((part, index) => {
      const parsed = this.getParsedText(part);
      if (!parsed) return part;
      return (
        <Text key={index} weight="bold" size="inherit" color="inherit">
          {parsed.value}
        </Text>
      );
    });

  /** `icons` is keyed by whole tags, angle brackets included: "<dollar banknote>". */
  static readonly toTextWithIcons = (text: string, icons: Readonly<Record<string, ReactNode>>): ReactNode[] =>
    text
      .split(PICTURE_TAG)
      .filter((part) => part.trim())
      .map((part, index) =>
        Object.hasOwn(icons, part) ? (
          <View key={index} style={inLine}>
            {icons[part]}
          </View>
        ) : (
          part
        ),
      );
}
