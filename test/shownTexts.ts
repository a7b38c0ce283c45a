import { screen } from '@testing-library/react-native';

type Node = ReturnType<typeof screen.getByText>;

const textOf = (node: Node | string): string => (typeof node === 'string' ? node : node.children.map(textOf).join(''));

/** What a reader of the screen finds, in order. Icons are hidden from a reader. */
export const shownTexts = () => screen.queryAllByText(/./).map(textOf);
