import { Factory } from 'fishery';
import { sampleCase, sampleOpenHouse } from '@/domain/samples/sample-case';
import { type CaseModel, createCase } from './create-case';

export const CaseFactory = Factory.define<CaseModel, { withOpenHouse?: boolean }>(
  ({ params, transientParams }) => {
    const listing = transientParams.withOpenHouse
      ? { ...sampleCase, nextOpenHouse: sampleOpenHouse }
      : sampleCase;
    return createCase(listing, params.isNew);
  },
);
