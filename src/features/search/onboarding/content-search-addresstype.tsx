import { AddressTypes } from '../filters/address-types';
import { Question } from './question';

export function ContentSearchAddresstype() {
  return (
    <Question title="Hvilken boligtype kigger du på?">
      <AddressTypes />
    </Question>
  );
}
