import { useNavigation } from '@react-navigation/native';
import { casesQuery } from '@/data-access/cases/cases-query';
import { useOpenHouseRedirectURL } from '@/foundation/mobile-utils/use-open-house-redirect-url';
import { useStored } from '@/state/use-stored';
import { OpenHouseLabel } from '@/ui/ui-molecules/open-house-label/open-house-label';
import { AddressCaseImages } from '@/ui/ui-organisms/address-case-images/address-case-images';
import type { CaseSectionProps } from './case-section-props';

export function Pictures({ home }: Pick<CaseSectionProps, 'home'>) {
  const { navigate } = useNavigation();
  const { caseID, images, floorPlanImages, nextOpenHouse } = home;
  // Lists know only the first pictures.
  const ownRecord = useStored(casesQuery.selectByCaseID(caseID));
  const signupUrl = useOpenHouseRedirectURL(home);
  return (
    <AddressCaseImages
      images={images}
      isIncomplete={!ownRecord}
      hasFloorPlan={!!floorPlanImages?.length}
      onPress={(firstPicture) => navigate('presentation-gallery', { caseID, firstPicture })}
    >
      {nextOpenHouse && (
        <OpenHouseLabel signupRequired={nextOpenHouse.signUp ?? false} signupUrl={signupUrl} />
      )}
    </AddressCaseImages>
  );
}
