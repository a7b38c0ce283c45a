import { fireEvent, render, screen } from '@testing-library/react-native';

import { LinkifiedText } from './LinkifiedText';
import { MarkdownUtils } from './MarkdownUtils';
import { fonts, Text } from './Text';

test.each([
  ['<b>a</b><I>b</x>', ['', '<b>a</b>', '', '<I>b</x>', ''], ['<b>a</b>', '<I>b</x>']],
  ['<a>out <b>in</b> side</a>', ['<a>out ', '<b>in</b>', ' side</a>'], ['<b>in</b>']],
  ['a <b></b>c', ['a c'], []],
  ['<h1>a</h1>', ['<h1>a</h1>'], []],
])('%s is split at its tag pairs', (text, parts, tagged) => {
  expect(MarkdownUtils.getSplitText(text)).toEqual(parts);
  expect(MarkdownUtils.getFilteredText(parts)).toEqual(tagged);
});

test('any tag renders bold, but a pair around a line break stays as written', () => {
  render(<Text testID="text">{MarkdownUtils.toBoldText('<LINK>one</LINK>,<b>t\nwo</b>')}</Text>);
  expect(screen.getByTestId('text')).toHaveTextContent('one,<b>t wo</b>');
  expect(screen.getByText('one')).toHaveStyle({ fontFamily: fonts.body.bold });
});

test.each([
  ['Hi <strong></strong>you', 'Hi you'],
  ['Hi <strong>a<b</strong> you', 'Hi <strong>a<b</strong> you'],
])('%s loses no text', (text, shown) => {
  render(<LinkifiedText testID="text" text={text} />);
  expect(screen.getByTestId('text')).toHaveTextContent(shown);
});

test('icon tags are replaced by their elements, and only the whitespace between them is dropped', () => {
  const icons = { '<a coin>': <Text>C</Text>, '<note>': <Text>N</Text> };
  render(<Text testID="text">{MarkdownUtils.toTextWithIcons('Win <a coin> <note><star>constructor', icons)}</Text>);
  expect(screen.getByTestId('text')).toHaveTextContent('Win CN<star>constructor');
});

test('each link calls its own handler, and unknown tags are left out', () => {
  const pressed: string[] = [];
  const text = '<strong>Read</strong> <link>it</link> <LINK>no</LINK><link>it</link> <link>it</link>';
  const handlers = [() => pressed.push('first'), () => pressed.push('second')];
  render(<LinkifiedText testID="text" text={text} handlers={handlers} />);
  expect(screen.getByTestId('text')).toHaveTextContent('Read it it it');
  screen
    .getAllByRole('link')
    .reverse()
    .forEach((link) => fireEvent.press(link));
  expect(pressed).toEqual(['second', 'first']);
});
