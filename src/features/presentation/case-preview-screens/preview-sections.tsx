import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useIsSaved } from '@/ui/connected/home-card/use-is-saved';
import { CaseDescription } from '@/ui/ui-atoms/case-description/case-description';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import type { AddressAttribute } from '@/ui/ui-molecules/address-attributes-list/address-attribute';
import { AddressAttributesList } from '@/ui/ui-molecules/address-attributes-list/address-attributes-list';
import { SaveCaseAlertSection } from '@/ui/ui-molecules/save-case-alert-section/save-case-alert-section';
import { useHeaderHeight } from '@/ui/ui-organisms/animated-header-page/use-header-height';
import { CasePreviewPresentationCard } from '@/ui/ui-organisms/case-preview-presentation-card/case-preview-presentation-card';
import { RealtorInfo } from '@/ui/ui-organisms/realtor-info/realtor-info';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { measure } from '../home-page/case-attributes';
import { PageSection } from '../home-page/page-section';
import type { PageSectionEntry } from '../home-page/page-sections';

type PreviewSectionProps = { casePreview: CasePreview };

/** The page from top to bottom. */
export const PREVIEW_SECTIONS: readonly PageSectionEntry<PreviewSectionProps>[] = [
  { name: 'banner', Section: CasePreviewImage },
  { name: 'details', Section: PreviewDetails },
  { name: 'save', Section: SaveCaseAlert },
  { name: 'place', Section: PresentationCard },
  { name: 'description', Section: Description },
  { name: 'realtor', Section: Realtor },
];

export function expectedPrice({ price }: Pick<CasePreview, 'price'>) {
  return formatKroner(price || undefined);
}

/** Stands where other homes have their pictures. */
function CasePreviewImage() {
  return (
    // The header lies over the banner.
    <View style={[styles.banner, { paddingTop: useHeaderHeight().height }]}>
      <Icon name="PreviewCase" size="custom" style={styles.drawing} />
      <Heading level={1} style={styles.bannerTitle}>
        Kommer snart til salg
      </Heading>
      <Text style={styles.bannerText}>
        Mægler klargører boligen til Kalvora. Gem boligen og få besked, når den er klar – eller kontakt
        mægleren allerede nu!
      </Text>
    </View>
  );
}

function PreviewDetails({ casePreview }: PreviewSectionProps) {
  const { livingArea, numberOfRooms, lotArea, yearBuilt } = casePreview;
  const attributes: AddressAttribute[] = [
    ...measure({ name: 'housingArea', value: livingArea }),
    ...measure({ name: 'numberOfRooms', value: numberOfRooms }),
    ...measure({ name: 'lotArea', value: lotArea }),
    ...measure({ name: 'yearBuilt', value: yearBuilt }),
  ];
  return (
    <PageSection continues>
      <View style={styles.details}>
        <View>
          <Text style={styles.priceLabel}>Forventet pris</Text>
          <Text style={styles.price}>{expectedPrice(casePreview)}</Text>
        </View>
        <AddressAttributesList attributes={attributes} />
      </View>
    </PageSection>
  );
}

function SaveCaseAlert({ casePreview }: PreviewSectionProps) {
  const isSaved = useIsSaved(casePreview);
  if (isSaved) return null;
  return (
    <PageSection continues>
      <SaveCaseAlertSection onSave={() => mobileFavoritesService.toggleCasePreview(casePreview)} />
    </PageSection>
  );
}

function PresentationCard({ casePreview }: PreviewSectionProps) {
  const { navigate } = useNavigation();
  const { previewID } = casePreview;
  return (
    <PageSection continues>
      <CasePreviewPresentationCard
        casePreview={casePreview}
        onPress={() => navigate('PresentationPreviewMap', { previewID })}
      />
    </PageSection>
  );
}

function Description({ casePreview }: PreviewSectionProps) {
  return (
    <View style={styles.band}>
      <PageSection continues>
        <CaseDescription
          body={casePreview.description}
          onReadMore={() => mobileCasePreviewService.openRealtorURL()}
        />
      </PageSection>
    </View>
  );
}

function Realtor({ casePreview: { realtor } }: PreviewSectionProps) {
  if (!realtor) return null;
  return (
    <PageSection continues>
      <RealtorInfo realtor={realtor} />
    </PageSection>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.lg,
    paddingBottom: SPACING.xl,
    backgroundColor: COLORS.salmon.s100,
  },
  drawing: { width: 123, height: 102 },
  bannerTitle: { ...TYPE.title, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  bannerText: { ...TYPE.body, maxWidth: 480, textAlign: 'center', color: COLORS.content.primary },
  band: { marginTop: SPACING.xl, paddingBottom: SPACING.lg, backgroundColor: COLORS.bg.page },
  details: { gap: SPACING.md },
  priceLabel: { ...TYPE.small, color: COLORS.content.secondary },
  price: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
});
