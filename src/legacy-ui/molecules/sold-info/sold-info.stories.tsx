/*
 * Shows the list of sales with three made-up homes on one road.
 */
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { offMarket } from '@/domain/samples/off-market';
import { type PreviousOnRoadProps, SoldInfo } from './sold-info';

export default {
  title: 'Older/SoldInfo',
  component: SoldInfo.PreviousOnRoad,
  decorators: [paddedFrame(16)],
  argTypes: { onClick: { action: 'onClick' } },
} satisfies StoryMeta<PreviousOnRoadProps>;

/**
 * The dates follow the current year, or the sales would in time grow too old to be listed.
 */
const thisYear = new Date().getFullYear();
/**
 * The index serves as the age: number 3 was sold this year, 17 last year and 128 the year before.
 */
const addresses = [3, 17, 128].map((houseNumber, yearsAgo) =>
  createAddress({
    ...offMarket,
    addressID: String(houseNumber),
    houseNumber: String(houseNumber),
    registrations: [{ date: `${thisYear - yearsAgo}-01-01`, amount: 3_250_000 }],
  }),
);

/**
 * Number 3 is the home shown, so 17 and 128 are listed, in that order.
 */
export const Default: StoryVariant<PreviousOnRoadProps> = { args: { addresses, currentAddressID: '3' } };
