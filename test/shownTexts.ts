import { screen } from '@testing-library/react-native';

type Node = ReturnType<typeof screen.getByText>;

export const textOf = (node: Node | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** The texts that a screen reader finds, in order. Icons are hidden from screen readers. */
export const shownTexts = () => screen.queryAllByText(/./).map(textOf);
