import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { CardArea } from '../card-area/card-area';
import { favoriteLabel } from '../card-area/favorite-label';
import { FavoriteButton } from '../case-list-card/favorite-button';

type CasePreviewListCardProps = {
  casePreview?: CasePreview;
  isFavorite?: boolean;
  imageHeight?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: (previewID: string) => void;
  onToggleFavorite?: (previewID: string) => void;
};

/** A home that will be for sale soon. It has no pictures yet. */
export function CasePreviewListCard({
  casePreview,
  isFavorite = false,
  imageHeight = 185,
  width,
  style,
  onPress,
  onToggleFavorite,
}: CasePreviewListCardProps) {
  if (!casePreview) return null;
  const { previewID, title, price: expected } = casePreview;
  const price = `${expected == null ? '-' : formatNumber(expected)} kr.`;
  const town = townOf(casePreview);
  const facts = factsOf(casePreview);
  const saveLabel = favoriteLabel([title, town].filter(Boolean).join(', ') || 'boligen', isFavorite);
  const toggleFavorite = onToggleFavorite && (() => onToggleFavorite(previewID));
  return (
    <CardArea
      aria-label={[title, price, town, ...facts, 'Kommer snart til salg'].filter(Boolean).join(', ')}
      actions={{ [saveLabel]: toggleFavorite }}
      style={[style, !!width && { width }]}
      onPress={onPress && (() => onPress(previewID))}
    >
      <View style={[styles.panel, !title && styles.wholePanel, { height: imageHeight }]}>
        <Icon name="PreviewCase" size="custom" style={styles.drawing} />
        {toggleFavorite && (
          <View style={styles.favorite}>
            <FavoriteButton aria-label={saveLabel} isFavorite={isFavorite} onPress={toggleFavorite} />
          </View>
        )}
      </View>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.body}>
        <Text style={styles.price}>{price}</Text>
        {!!town && <Text style={styles.town}>{town}</Text>}
        <Text style={styles.facts}>{facts.join(' · ')}</Text>
      </View>
    </CardArea>
  );
}

export default CasePreviewListCard;

/** The backend may leave out any of it. */
function townOf({ address }: Partial<CasePreview>) {
  return [address?.zip?.zipCode, address?.zip?.name].filter(Boolean).join(' ');
}

function factsOf({ address, livingArea, numberOfRooms }: Partial<CasePreview>) {
  return [
    formatAddressType(address?.type),
    livingArea ? `${livingArea} m²` : '',
    numberOfRooms ? `${numberOfRooms} værelser` : '',
  ].filter(Boolean);
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: CORNERS.medium,
    borderTopRightRadius: CORNERS.medium,
    backgroundColor: COLORS.salmon.s100,
  },
  wholePanel: { borderRadius: CORNERS.medium },
  drawing: { width: 123, height: 102 },
  favorite: { position: 'absolute', top: SPACING.xs, right: SPACING.xs },
  title: {
    ...TYPE.small,
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.xxs,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: COLORS.salmon.s100,
    borderBottomLeftRadius: CORNERS.medium,
    borderBottomRightRadius: CORNERS.medium,
    color: COLORS.content.primary,
    backgroundColor: COLORS.bg.page,
  },
  body: { gap: SPACING.xxs, paddingTop: SPACING.xs },
  price: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  town: { ...TYPE.small, color: COLORS.content.primary },
  facts: { ...TYPE.small, color: COLORS.content.secondary },
});
