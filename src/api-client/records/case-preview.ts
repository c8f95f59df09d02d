import type {
  AddressType,
  CasePreviewInteractionInteractionSourceEnum,
  CasePreviewInteractionType,
  PreviewStatus,
} from '@/api-client/enums';
import type { GisPoint } from './gis-point';
import type { Realtor } from './realtor';

/** A home that a realtor is preparing for sale. Areas are in square metres, amounts in kroner. */
export type CasePreview = {
  previewID: string;
  status?: PreviewStatus;
  title?: string;
  description?: string;
  /** The expected price. */
  price?: number;
  perAreaPrice?: number;
  livingArea?: number;
  lotArea?: number;
  numberOfRooms?: number;
  yearBuilt?: number;
  address: CasePreviewAddress;
  realtor?: Realtor;
};

/** The area of the home, never its exact place. */
export type CasePreviewAddress = {
  type: AddressType;
  zip: { zipCode: number; name: string };
  coordinates: GisPoint;
  municipality: { name: string; municipalityCode: number };
};

export type CasePreviewInteraction = {
  interactionType: CasePreviewInteractionType;
  interactionSource: CasePreviewInteractionInteractionSourceEnum;
};
