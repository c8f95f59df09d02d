import { PriceFilter } from '../filters/price-filter';
import { Question } from './question';

export function ContentSearchPrice() {
  return (
    <Question title="Hvad må boligen koste?">
      <PriceFilter />
    </Question>
  );
}
