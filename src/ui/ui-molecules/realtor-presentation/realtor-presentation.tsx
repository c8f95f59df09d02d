import { StyleSheet, View } from 'react-native';
import type { RealtorContactInformation } from '@/api-client/records/realtor';
import type { RealtorModel } from '@/domain/domain-realtors/create-realtor';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { formatPhoneNumber } from '@/domain/shared-formatters/format-phone-number';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { LastingPicture } from '@/ui/ui-atoms/lasting-picture/lasting-picture';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { useScaleThatKeepsWords } from '@/ui/ui-atoms/text/use-scale-that-keeps-words';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type RealtorPresentationProps = {
  realtor: RealtorModel;
  scope?: MobileSearchScope;
  onPressPhone?: () => void;
  onPressEmail?: () => void;
};

/** Who sells or lets a home. */
export function RealtorPresentation({
  realtor,
  scope,
  onPressPhone,
  onPressEmail,
}: RealtorPresentationProps) {
  const { name, realtorBranch } = realtor;
  // Only a faulty answer of the backend leaves it out.
  const contact: RealtorContactInformation | undefined = realtor.contactInformation;
  const logoUrl = realtorBranch?.logo?.imageSources[0]?.url;
  return (
    <View style={styles.section}>
      {scope === 'on_market' && (
        <Heading level={2} style={styles.heading}>
          Boligen er sat til salg hos {realtorBranch?.name}
        </Heading>
      )}
      {contact && (
        <View>
          <Text style={styles.line}>{addressLine(name, contact)}</Text>
          {!!contact.phone && (
            <ContactLine text={`Telefon: ${formatPhoneNumber(contact.phone)}`} onPress={onPressPhone} />
          )}
          {!!contact.email && <ContactLine text={`E-mail: ${contact.email}`} onPress={onPressEmail} />}
        </View>
      )}
      {!!logoUrl && (
        <LastingPicture source={logoUrl} alt={realtorBranch.name} fit="contain" style={styles.logo} />
      )}
    </View>
  );
}

export default RealtorPresentation;

function ContactLine({ text, onPress }: { text: string; onPress?: () => void }) {
  const scale = useScaleThatKeepsWords(text, styles.line.fontSize);
  const line = (
    <Text maxFontSizeMultiplier={scale} style={styles.line}>
      {text}
    </Text>
  );
  return onPress ? (
    <PressArea role="link" style={styles.pressable} onPress={onPress}>
      {line}
    </PressArea>
  ) : (
    line
  );
}

function addressLine(name: string | undefined, contact: RealtorContactInformation) {
  const road = [contact.roadName, contact.houseNumber].filter(Boolean).join(' ');
  const town = [contact.zipCode, contact.cityName].filter(Boolean).join(' ');
  return [name, road, town].filter(Boolean).join(', ');
}

const styles = StyleSheet.create({
  section: { gap: SPACING.lg },
  heading: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
  line: { fontSize: 12, lineHeight: 22, color: COLORS.content.secondary },
  pressable: { alignSelf: 'flex-start' },
  logo: { width: 90, height: 90 },
});
