import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { settings } from '@/settings';

/** The address on the portal's web site. */
export function addressLink({ slug }: Pick<AddressModel, 'slug'>) {
  return `${settings.webOrigin}/adresse/${slug}`;
}
