import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { boxAround } from './box-around';

const at = (lon: number, lat: number) => ({ coordinates: { lon, lat } });

it.each([
  ['one home', [at(12, 55)], [11.99, 54.99, 12.01, 55.01]],
  ['several homes', [at(12, 55), at(10, 56)], [9.9, 54.9, 12.1, 56.1]],
  ['a home without a place beside one that has it', [{}, at(12, 55)], [11.99, 54.99, 12.01, 55.01]],
  ['no home that has a place', [{}], MAP_CONSTANTS.DEFAULT_BOUNDING_BOX],
])('shows %s', (_, homes, box) => {
  boxAround(homes).forEach((edge, index) => {
    expect(edge).toBeCloseTo(box[index] ?? Number.NaN);
  });
});
