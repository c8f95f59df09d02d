import { keepEqual } from './keep-equal';

const idOf = ({ id }: { id: string }) => id;
const home = (id: string, rest: object = {}) => ({
  id,
  address: { road: 'Bredgade', floors: [1, 2] },
  ...rest,
});

it('keeps the records that have not changed, in the order of the fresh ones', () => {
  const [first, second] = [home('1'), home('2')];
  const kept = keepEqual([first, second], [home('2'), home('3'), home('1')], idOf);
  expect(kept).toEqual([home('2'), home('3'), home('1')]);
  expect(kept[0]).toBe(second);
  expect(kept[2]).toBe(first);
});

it.each([
  ['another value', { address: { road: 'Bredgade', floors: [1, 3] } }],
  ['a shorter list', { address: { road: 'Bredgade', floors: [1] } }],
  ['a further field', { price: undefined }],
  ['a list in place of a record', { address: [] }],
  ['nothing in place of a record', { address: null }],
])('takes the fresh record for %s', (_case, change) => {
  const fresh = home('1', change);
  expect(keepEqual([home('1')], [fresh], idOf)).toEqual([fresh]);
  expect(keepEqual([home('1')], [fresh], idOf)[0]).toBe(fresh);
  expect(keepEqual([fresh], [home('1')], idOf)[0]).not.toBe(fresh);
});
