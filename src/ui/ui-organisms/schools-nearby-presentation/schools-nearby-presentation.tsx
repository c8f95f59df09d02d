import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Institution } from '@/api-client/records/institution';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { ButtonGroup } from '@/ui/ui-atoms/button-group/button-group';
import { Text } from '@/ui/ui-atoms/text/text';
import { ExpandToggle } from '@/ui/ui-molecules/expand-toggle/expand-toggle';
import { SectionHeading } from '@/ui/ui-molecules/section-heading/section-heading';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { SchoolRow } from './school-row';
import { type SchoolType, schoolsNearby } from './schools-nearby';

type SchoolsNearbyPresentationProps = {
  institutions: readonly Institution[];
  address: Pick<AddressModel, 'coordinates' | 'cases'>;
};

const TYPES = [
  { key: 'public', label: 'Folkeskoler' },
  { key: 'private', label: 'Privatskoler' },
] as const;
const NONE: Record<SchoolType, string> = {
  public: 'Der er ingen folkeskoler i kommunen',
  private: 'Der er ingen privatskoler i kommunen',
};
const SHOWN_WHILE_FOLDED = 3;

export function SchoolsNearbyPresentation({ institutions, address }: SchoolsNearbyPresentationProps) {
  const [type, setType] = useState<SchoolType>('public');
  const [isExpanded, setIsExpanded] = useState(false);
  const schools = useMemo(() => schoolsNearby(institutions, address, type), [institutions, address, type]);
  return (
    <View style={styles.section}>
      <SectionHeading
        title="Skoler tæt på boligen"
        subtitle="Se bedømmelser af skoler i nærheden og afstand til dem"
      />
      <ButtonGroup groups={TYPES} activeKey={type} onChange={setType} />
      <View style={styles.rows}>
        {schools.slice(0, isExpanded ? undefined : SHOWN_WHILE_FOLDED).map((school, index) => (
          <SchoolRow key={school.id} school={school} isFirst={index === 0} />
        ))}
        {schools.length === 0 && <Text style={styles.none}>{NONE[type]}</Text>}
      </View>
      {schools.length > SHOWN_WHILE_FOLDED && (
        <ExpandToggle
          isExpanded={isExpanded}
          more="Vis flere"
          fewer="Vis færre"
          onToggle={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  );
}

export default SchoolsNearbyPresentation;

const styles = StyleSheet.create({
  section: { gap: SPACING.lg },
  // The rows bring their own distance to what is above and below them.
  rows: { marginVertical: -SPACING.md },
  none: { ...TYPE.body, paddingVertical: SPACING.md, color: COLORS.content.secondary },
});
