import type { GisPointTypeEnum } from '@/api-client/enums';

/** A position in degrees. */
export type GisPoint = {
  lat: number;
  lon: number;
  /** The coordinate system. */
  type?: GisPointTypeEnum;
};
