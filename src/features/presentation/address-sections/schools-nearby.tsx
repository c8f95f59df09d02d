import { useEffect } from 'react';
import { institutionsQuery } from '@/data-access/institutions/institutions-query';
import { institutionsService } from '@/data-access/institutions/institutions-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { useStored } from '@/state/use-stored';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { SchoolsNearbyPresentation } from '@/ui/ui-organisms/schools-nearby-presentation/schools-nearby-presentation';
import { PageSection } from '../home-page/page-section';

/** The schools around an address, and how they do. */
export function AddressSchoolsNearby({ address }: { address: AddressModel }) {
  const municipalityCode = address.municipality?.municipalityCode ?? 0;
  const institutions = useStored(institutionsQuery.selectMunicipalityInstitutions(municipalityCode));
  useEffect(() => {
    if (municipalityCode) institutionsService.loadMunicipalityInstitutions(municipalityCode);
  }, [municipalityCode]);
  const isLoading = !!municipalityCode && !institutionsQuery.hasMunicipalityInstitutions(municipalityCode);
  // There is no municipality without schools.
  useKeepRoom(isLoading, !!municipalityCode && institutions.length === 0);

  if (institutions.length === 0) return null;
  return (
    <PageSection>
      <SchoolsNearbyPresentation institutions={institutions} address={address} />
    </PageSection>
  );
}
