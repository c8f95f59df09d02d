import { findMatches } from './find-matches';

const marked = (text: string, query: string) =>
  findMatches(text, query)
    .map((piece) => (piece.isMatch ? `[${piece.text}]` : piece.text))
    .join('|');

it.each([
  ['Rødovre Parkvej, 2610 Rødovre', 'rød', '[Rød]|ovre Parkvej, 2610 |[Rød]|ovre'],
  ['Rødovrevej, 2610 Rødovre', 'Ø', 'R|[ø]|dovrevej, 2610 R|[ø]|dovre'],
  ['Rødovre', 'Rødovre ', '[Rødovre]'],
  ['Rødovre', '', 'Rødovre'],
  ['Aaa', 'aa', '[Aa]|a'],
  ['Sct. Hans Vej', '.', 'Sct|[.]| Hans Vej'],
  ['Vej (nord)', '(', 'Vej |[(]|nord)'],
  ['Vej', 'e+', 'Vej'],
  ['Ry', 'Ryomgård', 'Ry'],
])('marks in "%s" what was typed as "%s"', (text, query, expected) => {
  expect(marked(text, query)).toBe(expected);
});
