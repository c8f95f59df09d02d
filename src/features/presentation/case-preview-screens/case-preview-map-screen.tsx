import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/foundation/routes';
import { mobileCasePreviewQuery } from '@/services/case-preview/mobile-case-preview-query';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { useStored } from '@/state/use-stored';
import { Text } from '@/ui/ui-atoms/text/text';
import { Map as KitMap } from '@/ui/ui-organisms/map/map';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { AbsentHome } from '../home-page/absent-home';
import { MapPage } from '../home-page/map-page';
import { casePreviewReferralBar } from './case-preview-referral-bar';
import { useShownPreview } from './use-shown-preview';

/** Wide enough that nobody finds the house. */
const SPAN = { latitudeDelta: 0.15, longitudeDelta: 0.15 };

/** The surroundings of a home whose address its realtor keeps back. */
export function CasePreviewMapScreen({ route, navigation }: ScreenProps<'PresentationPreviewMap'>) {
  const { casePreview, isLoading, tryAgain } = useShownPreview(route.params?.previewID ?? '');
  const mapType = useStored(mobileCasePreviewQuery.map.mapType$);

  if (!casePreview) {
    return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={navigation.goBack} />;
  }
  const { lat, lon } = casePreview.address?.coordinates ?? {};
  return (
    <MapPage
      mapType={mapType}
      notice={<AccuracyAlert />}
      footer={casePreviewReferralBar(casePreview)}
      onToggleMapType={() => mobileCasePreviewService.toggleMapType()}
      onClose={navigation.goBack}
    >
      {!!lat && !!lon && (
        <KitMap mapType={mapType} initialRegion={{ latitude: lat, longitude: lon, ...SPAN }} />
      )}
    </MapPage>
  );
}

function AccuracyAlert() {
  return (
    <View style={styles.alert}>
      <Text style={styles.text}>
        Boligens adresse må ikke vises og derfor kan vi kun vise området, hvori den ligger
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  alert: {
    alignSelf: 'center',
    maxWidth: 480,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: 'rgba(23, 23, 23, 0.7)',
  },
  text: { ...TYPE.body, fontWeight: 'bold', textAlign: 'center', color: COLORS.white },
});
