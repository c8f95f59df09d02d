import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconSize } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { InfoPopoverContent } from '../popover/info-popover-content';
import { Popover } from '../popover/popover';
import { type AddressAttribute, attributeIcon, attributeText } from './address-attribute';

type AddressAttributesListProps = {
  /** Each fact once. */
  attributes: readonly AddressAttribute[];
  size?: IconSize;
  onMoreDetails?: () => void;
};

export function AddressAttributesList({
  attributes,
  size = 'sm',
  onMoreDetails,
}: AddressAttributesListProps) {
  if (attributes.length === 0 && !onMoreDetails) return null;
  return (
    <View style={styles.list}>
      {attributes.map((attribute) => (
        <AttributeTag key={attribute.name} attribute={attribute} size={size} />
      ))}
      {onMoreDetails && (
        <PressArea reach={6} style={styles.more} onPress={onMoreDetails}>
          <Text style={styles.moreLabel}>Se flere detaljer</Text>
          <Icon name="ArrowRight" size="custom" style={styles.moreArrow} />
        </PressArea>
      )}
    </View>
  );
}

export default AddressAttributesList;

function AttributeTag({ attribute, size }: { attribute: AddressAttribute; size: IconSize }) {
  const { tooltipTitle, tooltipBody } = attribute;
  const isExplained = !!tooltipTitle && !!tooltipBody;
  const tag = (
    <View style={styles.tag}>
      <Icon name={attributeIcon(attribute)} size={size} />
      <Text numberOfLines={1} style={[styles.label, isExplained && styles.explained]}>
        {attributeText(attribute)}
      </Text>
    </View>
  );
  if (!isExplained) return tag;
  return (
    <Popover
      label={tooltipTitle}
      reach={6}
      content={<InfoPopoverContent title={tooltipTitle} body={tooltipBody} />}
    >
      {tag}
    </Popover>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xs },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    height: 32,
    paddingHorizontal: SPACING.sm,
    borderRadius: CORNERS.small,
    backgroundColor: COLORS.bg.tag,
  },
  label: { ...TYPE.small, flexShrink: 1, color: COLORS.content.primary },
  explained: { textDecorationLine: 'underline' },
  more: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs, height: 32 },
  moreLabel: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  moreArrow: { width: 7, height: 7 },
});
