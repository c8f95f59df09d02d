import type { ComponentType } from 'react';
import type { RealtorTimeOnMarket } from '../time-on-market';

type TimeOnMarketModalProps = {
  byRealtors: readonly RealtorTimeOnMarket[];
  total: number;
  isVisible: boolean;
  onClose: () => void;
};

/** Tells for how long each realtor has had the home. While there is none, nothing leads to it. */
export const TimeOnMarketModal: ComponentType<TimeOnMarketModalProps> | undefined = undefined;
