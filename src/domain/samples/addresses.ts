import { foreclosure } from './foreclosure';
import { offMarket } from './off-market';
import { onMarket } from './on-market';
import { onMarketMultipleCases } from './on-market-multiple-cases';
import { rental } from './rental';

/** In the order in which they are built one after the other. */
export const sampleAddresses = { onMarket, onMarketMultipleCases, foreclosure, offMarket, rental };

export type SampleAddressName = keyof typeof sampleAddresses;
