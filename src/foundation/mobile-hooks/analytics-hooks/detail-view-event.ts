import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { PresentationTheme } from '@/domain/shared-constants/presentation-theme';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { buildDetailViewParams, type DetailViewParams } from '@/domain/shared-utils/build-detail-view-params';
import {
  buildEnergyTimeOnMarket,
  buildMetaData,
  buildMoreData1to5,
  buildMoreData6toEnd,
} from '@/domain/shared-utils/detail-view-facts';
import { cut } from './cut';

type DetailViewEvent = Record<Exclude<keyof DetailViewParams, 'detailFloorplan'>, string>;

/** Rentals count as homes for sale. */
export function describeListing(listing: CaseModel): DetailViewEvent {
  const { address, addressType, realtor, priceCash, weightedArea } = listing;
  const record = { case: listing };
  return {
    detailRealtorAgency: cut(realtor?.name),
    detailAddress: formatAddressMultiLine(address).join('|'),
    detailCommune: cut(address?.city?.name),
    detailCommuneCode: cut(address?.zip?.zipCode),
    detailType: 'salg',
    detailPropertyClass: formatAddressType(addressType, 'lower'),
    detailPropertyPrice: cut(priceCash),
    detailPropertyEnergyTimeOnMarket: buildEnergyTimeOnMarket(record),
    detailMetaData: buildMetaData(record, PresentationTheme.OnMarket) ?? '',
    detailMoreData1to5: cut(buildMoreData1to5(address ?? {})),
    detailMoreData6toEnd: cut(buildMoreData6toEnd({ buildings: address?.buildings, weightedArea })),
  };
}

export function describeSoldHome(address: AddressModel): DetailViewEvent {
  const params = buildDetailViewParams(address, PresentationTheme.OffMarket);
  return {
    detailRealtorAgency: '',
    detailAddress: cut(params.detailAddress),
    detailCommune: cut(params.detailCommune),
    detailCommuneCode: cut(params.detailCommuneCode),
    detailType: params.detailType,
    detailPropertyClass: cut(params.detailPropertyClass),
    detailPropertyPrice: '',
    detailPropertyEnergyTimeOnMarket: '',
    detailMetaData: cut(params.detailMetaData),
    detailMoreData1to5: '',
    detailMoreData6toEnd: '',
  };
}
