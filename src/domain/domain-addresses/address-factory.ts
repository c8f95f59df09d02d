import { Factory } from 'fishery';
import { AddressTimelineFactory } from '@/domain/domain-address-timeline/address-timeline-factory';
import { type SampleAddressName, sampleAddresses } from '@/domain/samples/addresses';
import { type AddressModel, createAddress } from './create-address';

type Wishes = { type?: SampleAddressName; hasTimeline?: boolean };

/** Takes turns among the sample addresses, unless one is asked for by name or id. */
export const AddressFactory = Factory.define<AddressModel, Wishes>(
  ({ sequence, params, transientParams: { type, hasTimeline } }) => {
    const timeline = hasTimeline ? AddressTimelineFactory.build() : undefined;
    return createAddress(chooseSample(sequence, type, params.addressID), undefined, timeline);
  },
);

function chooseSample(sequence: number, type?: SampleAddressName, addressID?: string) {
  if (type) return sampleAddresses[type];
  const samples = Object.values(sampleAddresses);
  const sample = addressID
    ? samples.find((candidate) => candidate.addressID === addressID)
    : samples[sequence % samples.length];
  // An id of the caller's own is laid over whichever sample there is.
  return sample ?? sampleAddresses.onMarket;
}
